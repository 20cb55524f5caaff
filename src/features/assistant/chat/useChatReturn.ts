import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import type { AgentSummary } from '../model/records'

/** The screen whose chat is in the store, which holds only one chat at a time. */
let owner: object | undefined

/**
 * Restores this screen's chat when the user returns to it from another chat, such as that of a project.
 * Returns a function that tells whether the store holds the chat of this screen.
 */
export function useChatReturn() {
  const { aiChatbotStore: store } = useStores()
  const navigation = useNavigation()
  const self = useRef({}).current
  const left = useRef<{ conversationId?: string; projectId?: string; projectName?: string }>({})
  const agent = useRef<AgentSummary>(undefined)

  // A layout effect, so that it runs before the screen starts its own chat.
  useLayoutEffect(() => {
    owner = self
  }, [self])
  useReaction(
    () => ({
      conversationId: store.agentConversationId,
      projectId: store.activeProjectId,
      projectName: store.activeProjectName,
    }),
    (chat) => {
      if (owner === self) left.current = chat
    },
    { fireImmediately: true },
  )
  useReaction(
    () => store.selectedAgent,
    (selected) => {
      // The project screen selects its own agent before it opens its chat.
      if (owner === self && navigation.isFocused()) agent.current = selected
    },
    { fireImmediately: true },
  )
  useFocusEffect(
    useCallback(() => {
      if (owner === self) return
      owner = self
      const { conversationId, projectId, projectName } = left.current
      store.clearAgentChat()
      store.setActiveProject(projectId, projectName)
      if (conversationId) store.selectConversation(conversationId)
      if (!agent.current) return
      store.setSelectedAgent(agent.current)
      // `clearAgentChat` has also removed the sources of the agent.
      void store.loadAgentBasicInfo(agent.current.id)
    }, [store, self]),
  )
  return useCallback(() => owner === self, [self])
}
