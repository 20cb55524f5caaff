import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import type { AgentSummary } from '../model/records'

/** The screen whose chat is in the store, which holds only one chat at a time. */
let owner: object | undefined

const chatIn = (store: AiChatbotStore) => ({
  conversationId: store.agentConversationId,
  firstConversation: store.firstConversation,
  projectId: store.activeProjectId,
  projectName: store.activeProjectName,
  attachments: store.pendingAttachments,
  isWebSearchOff: store.agentHasWebSearch && !store.webSearchEnabled,
})

/**
 * Restores this screen's chat when the user returns to it from another chat, such as that of a project.
 * Returns a function that tells whether the store holds the chat of this screen.
 */
export function useChatReturn() {
  const { aiChatbotStore: store } = useStores()
  const navigation = useNavigation()
  const self = useRef({}).current
  const left = useRef<ReturnType<typeof chatIn>>(undefined)
  const agent = useRef<AgentSummary>(undefined)

  // A layout effect, so that it runs before the screen starts its own chat.
  useLayoutEffect(() => {
    owner = self
  }, [self])
  useReaction(
    () => chatIn(store),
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
      const chat = left.current
      store.clearAgentChat()
      store.setActiveProject(chat?.projectId, chat?.projectName)
      if (chat?.conversationId) store.selectConversation(chat.conversationId)
      else if (chat?.firstConversation) store.selectFirstConversation(chat.firstConversation)
      if (agent.current) {
        store.setSelectedAgent(agent.current)
        // `clearAgentChat` has also removed the sources of the agent. Loading them switches web search on.
        void store.loadAgentBasicInfo(agent.current.id).then(() => {
          if (chat?.isWebSearchOff && owner === self) store.setWebSearchEnabled(false)
        })
      }
      if (chat) store.restoreAttachments(chat.attachments)
    }, [store, self]),
  )
  return useCallback(() => owner === self, [self])
}
