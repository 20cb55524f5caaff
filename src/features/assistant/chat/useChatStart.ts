import { useEffect, useLayoutEffect, useState } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useToldParams } from '@/foundation/navigation/useToldParams'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from '../composer/ComposerDraft'
import { useChatReturn } from './useChatReturn'

export type AiChatbotParams =
  { projectId?: string; projectName?: string; conversationId?: string; agentId?: string } | undefined

/** Begins each opening, and each change of the route's parameters, with the chat that they ask for. */
export function useChatStart(params: AiChatbotParams, draft: ComposerDraft) {
  const { aiChatbotStore: store } = useStores()
  const { projectId, projectName, conversationId, agentId } = params ?? {}
  const [starts, setStarts] = useState(0)
  const { tell, takeTold } = useToldParams<{ conversationId?: string; agentId?: string }>()

  const isOwnChat = useChatReturn()
  // Before the screen is painted: it must not show the chat of the last visit.
  useLayoutEffect(() => {
    if (takeTold()) return
    store.clearAgentChat()
    draft.forgetMentions()
    store.setActiveProject(projectId, projectName)
    if (conversationId) store.selectConversation(conversationId)
    if (agentId) void store.selectAgentById(agentId)
    else store.clearPreferredAgent()
    setStarts((count) => count + 1)
  }, [store, draft, takeTold, projectId, projectName, conversationId, agentId])

  // A first answer names its conversation long before it has ended.
  const shown = store.agentConversationId ?? store.firstConversation
  useEffect(() => {
    if (!starts) return
    let isShown = true
    void Promise.resolve(shown).then((id) => {
      if (!isShown || !isOwnChat() || id === conversationId) return
      const agent = store.selectedAgent
      tell({ conversationId: id, agentId: agent?.isDefaultChatbot ? undefined : agent?.id })
    })
    return () => {
      isShown = false
    }
  }, [store, starts, shown, conversationId, isOwnChat, tell])

  useLayoutEffect(() => {
    void store.loadDefaultAgents()
    void store.loadAgents()
    void store.loadMcpConnections()
  }, [store])
  useReaction(
    () => (starts ? store.selectedAgent?.id : undefined),
    (id) => {
      if (id) void store.loadAgentBasicInfo(id)
    },
    { fireImmediately: true },
    // Each start empties the sources of the agent, also when it stays the same.
    [starts],
  )
  useReaction(
    () => store.agentHasWebSearch,
    (hasWebSearch) => store.setWebSearchEnabled(hasWebSearch),
    { fireImmediately: true },
  )
  return starts > 0
}
