import { useCallback, useLayoutEffect, useState } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from '../composer/ComposerDraft'
import { useChatReturn } from './useChatReturn'

export type AiChatbotParams =
  { projectId?: string; projectName?: string; conversationId?: string; agentId?: string } | undefined

/** Begins each opening, and each change of the route's parameters, with the chat that they ask for. */
export function useChatStart(params: AiChatbotParams, draft: ComposerDraft) {
  const { aiChatbotStore: store, networkStore } = useStores()
  const { projectId, projectName, conversationId, agentId } = params ?? {}
  const [isStarted, setIsStarted] = useState(false)

  useChatReturn()
  // Before the screen is painted: it must not show the chat of the last visit.
  useLayoutEffect(() => {
    store.clearAgentChat()
    draft.forgetMentions()
    store.setActiveProject(projectId, projectName)
    if (conversationId) store.selectConversation(conversationId)
    if (agentId) void store.selectAgentById(agentId)
    else store.clearPreferredAgent()
    setIsStarted(true)
  }, [store, draft, projectId, projectName, conversationId, agentId])

  const loadAgents = useCallback(() => {
    void store.loadDefaultAgents()
    void store.loadAgents()
    void store.loadMcpConnections()
  }, [store])
  useLayoutEffect(loadAgents, [loadAgents])
  useReaction(
    () => networkStore.isConnected,
    (isConnected) => {
      // Opened without a line, the chat could greet with nobody's name.
      if (isConnected && !store.selectedAgent) loadAgents()
    },
  )
  useReaction(
    () => store.selectedAgent?.id,
    (id) => {
      if (id) void store.loadAgentBasicInfo(id)
    },
    { fireImmediately: true },
    // Each start empties the sources of the agent, also when it stays the same.
    [projectId, projectName, conversationId, agentId],
  )
  useReaction(
    () => store.agentHasWebSearch,
    (hasWebSearch) => store.setWebSearchEnabled(hasWebSearch),
    { fireImmediately: true },
  )
  return isStarted
}
