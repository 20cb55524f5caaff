import { useNavigation } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useParamWriter } from '@/foundation/navigation/useParamWriter'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from '../composer/ComposerDraft'
import type { AgentSummary } from '../model/records'
import { useChatReturn } from './useChatReturn'

/** The agent's id for the route parameters, which leave out the default agent. */
const told = (agent?: AgentSummary) => (agent?.isDefaultChatbot ? undefined : agent?.id)

export type AiChatbotParams =
  { projectId?: string; projectName?: string; conversationId?: string; agentId?: string } | undefined

/** Opens the chat that the route parameters ask for, on mount and whenever they change. */
export function useChatStart(params: AiChatbotParams, draft: ComposerDraft) {
  const { aiChatbotStore: store } = useStores()
  const { projectId, projectName, conversationId, agentId } = params ?? {}
  const [starts, setStarts] = useState(0)
  const navigation = useNavigation()
  const { tell, takeTold } = useParamWriter<{ conversationId?: string; agentId?: string }>()

  const isOwnChat = useChatReturn()
  // A layout effect, so that the previous chat never shows.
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

  // The id of a new conversation arrives long before its first answer is complete.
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

  // Ignores the first selection, which has no previous agent and was not made by the user.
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
    // Each start removes the sources of the agent, even if the agent stays the same.
    [starts],
  )
  useReaction(
    () => store.agentHasWebSearch,
    (hasWebSearch) => store.setWebSearchEnabled(hasWebSearch),
    { fireImmediately: true },
  )
  return starts > 0
}
