import { useNavigation } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useToldParams } from '@/foundation/navigation/useToldParams'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from '../composer/ComposerDraft'
import type { AgentSummary } from '../model/records'
import { useChatReturn } from './useChatReturn'

/** The agent that the route tells of: the default one goes without saying. */
const told = (agent?: AgentSummary) => (agent?.isDefaultChatbot ? undefined : agent?.id)

export type AiChatbotParams =
  { projectId?: string; projectName?: string; conversationId?: string; agentId?: string } | undefined

/** Begins each opening, and each change of the route's parameters, with the chat that they ask for. */
export function useChatStart(params: AiChatbotParams, draft: ComposerDraft) {
  const { aiChatbotStore: store } = useStores()
  const { projectId, projectName, conversationId, agentId } = params ?? {}
  const [starts, setStarts] = useState(0)
  const navigation = useNavigation()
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
      tell({ conversationId: id, agentId: told(store.selectedAgent) })
    })
    return () => {
      isShown = false
    }
  }, [store, starts, shown, conversationId, isOwnChat, tell])

  // Chosen by somebody: at the start there is none before it.
  useReaction(
    () => store.selectedAgent,
    (agent, before) => {
      const isChosenHere = before && isOwnChat() && navigation.isFocused()
      if (isChosenHere && told(agent) !== agentId) tell({ agentId: told(agent) })
    },
    {},
    [agentId],
  )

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
