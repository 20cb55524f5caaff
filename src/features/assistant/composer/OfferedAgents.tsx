import { observer } from 'mobx-react-lite'
import { useReaction } from '@/foundation/hooks/useReaction'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'
import { AgentMentionPicker } from './AgentMentionPicker'
import type { ComposerDraft } from './ComposerDraft'

/** The agents that match the "@" word at the caret. */
export const OfferedAgents = observer(function OfferedAgents({ draft }: { draft: ComposerDraft }) {
  const { aiChatbotStore: store } = useStores()
  useReaction(
    () => draft.mentionQuery?.query,
    () => void draft.findMoreAgents(),
  )
  if (!draft.isMentioning) return null
  return (
    <AgentMentionPicker
      agents={draft.offeredAgents}
      onSelect={draft.mention}
      onEndReached={store.loadMoreAgents}
      onRetry={retryOf(store.loads.defaultAgents, store.loads.agents)}
    />
  )
})
