import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'

/** The chat screen that the store's one chat belongs to. */
let owner: object | undefined

/** Brings back a chat that lies below another one, such as that of a project, when the person returns to it. */
export function useChatReturn() {
  const { aiChatbotStore: store } = useStores()
  const self = useRef({}).current
  const left = useRef<{ conversationId?: string; projectId?: string; projectName?: string }>({})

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
  useFocusEffect(
    useCallback(() => {
      if (owner === self) return
      owner = self
      const { conversationId, projectId, projectName } = left.current
      store.clearAgentChat()
      store.setActiveProject(projectId, projectName)
      if (conversationId) store.selectConversation(conversationId)
    }, [store, self]),
  )
}
