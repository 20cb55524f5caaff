import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import type { AgentSummary } from '../model/records'

/** The chat screen that the store's one chat belongs to. */
let owner: object | undefined

/**
 * Brings back a chat that lies below another one, such as that of a project, when the person returns to it. Gives
 * whether the store's chat is the one of this screen.
 */
export function useChatReturn() {
  const { aiChatbotStore: store } = useStores()
  const navigation = useNavigation()
  const self = useRef({}).current
  const left = useRef<{ conversationId?: string; projectId?: string; projectName?: string }>({})
  const agent = useRef<AgentSummary>(undefined)

  // Before the screen begins its own chat.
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
      // A project's page chooses its own agent before it opens its chat.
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
      // Its sources went with the other chat.
      void store.loadAgentBasicInfo(agent.current.id)
    }, [store, self]),
  )
  return useCallback(() => owner === self, [self])
}
