import { hasUnsentPost } from '@/features/feed/composer/model/unsentPosts'
import { isCovered } from '@/foundation/hooks/useCover'
import { queryClient } from '@/foundation/query/queryClient'
import { hasInterruptedInput } from '@/overlays/sheets/interruptedInput'
import type { RootStoreInstance } from './stores'

/**
 * Whether a restart of the scripts would lose nothing while the tabs are in front: no overlay is open, nothing is
 * being sent, the assistant is not answering, and no unsent text is kept for its form.
 */
export const canRestart = ({ aiChatbotStore }: Pick<RootStoreInstance, 'aiChatbotStore'>) =>
  !isCovered() &&
  !queryClient.isMutating() &&
  !aiChatbotStore.runningStreams.size &&
  !hasUnsentPost() &&
  !hasInterruptedInput()
