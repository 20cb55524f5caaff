import { useCallback } from 'react'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from '../components/composer/ComposerDraft'

/** Sends a question, whether it was typed or suggested by an answer. */
export function useSendQuestion(draft: ComposerDraft) {
  const { aiChatbotStore: store } = useStores()
  return useCallback(
    (text: string) => {
      if (!text.trim() && !store.uploadedAttachmentIds.length) return
      // Refused, or it only stops the running answer: what was typed stays in the field.
      const isTaken = store.canAsk
      void store.sendMessageV2(text, store.selectedAgent?.id ?? '', store.webSearchEnabled)
      if (!isTaken) return
      draft.type('')
      draft.showInField('')
      draft.forgetMentions()
    },
    [store, draft],
  )
}
