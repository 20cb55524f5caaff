import { useCallback, useRef, useState } from 'react'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import { useFollowEngine } from './useFollowEngine'

/** Older messages are loaded within this distance from the start of the list. */
const HISTORY_THRESHOLD = 80
/** The time in which rows inserted at the start may still change their height. */
const KEEP_POSITION_MS = 1000

type ScrollEvent = { nativeEvent: { contentOffset: { y: number } } }

/**
 * Controls the scroll position of the message list: follows an answer, opens a conversation at its end, and
 * keeps the position when older messages are inserted.
 */
export function useMessageScrolling(isKeyboardShown: boolean) {
  const { aiChatbotStore: store } = useStores()
  const state = useRef({ contentHeight: 0, viewportHeight: 0 }).current
  const [keepVisiblePosition, setKeepVisiblePosition] = useState(false)

  const showStart = () => {
    if (!store.messageList.length && !isKeyboardShown) engine.scrollTo(0, false)
  }
  const engine = useFollowEngine({
    onContentHeight: (height) => {
      state.contentHeight = height
      showStart()
    },
    onViewportHeight: (height) => {
      state.viewportHeight = height
      showStart()
    },
  })

  useReaction(
    () => store.lastItemStatus,
    (status) => {
      if (status !== 'generating') return
      engine.startFollowing()
      // The new rows have no height yet, so the scrolling below may still find nothing to scroll.
      engine.pinToEnd(true)
      const end = () => state.contentHeight - state.viewportHeight
      runAfterInteractions(() => end() > 0 && engine.scrollTo(end(), true))
    },
  )
  useReaction(
    () => store.conversationMessagesLoadedCount,
    (count) => {
      if (count) engine.pinToEnd(false)
    },
  )
  useReaction(
    () => !store.messageList.length,
    (isEmpty) => {
      if (isEmpty) setTimeout(() => engine.scrollTo(0, false))
    },
    { fireImmediately: true },
  )

  const release = useRef<ReturnType<typeof setTimeout>>(undefined)
  useReaction(
    () => store.isLoadingMoreConversationMessages,
    (isLoading) => {
      clearTimeout(release.current)
      if (isLoading) setKeepVisiblePosition(true)
      else release.current = setTimeout(() => setKeepVisiblePosition(false), KEEP_POSITION_MS)
    },
  )

  const { conversationMessagesLoadedCount: history } = store
  const onScroll = useCallback(
    ({ nativeEvent }: ScrollEvent) => {
      // Ignores the last event of the previous list, which arrives late and reports an offset near the start.
      if (store.conversationMessagesLoadedCount !== history) return
      const isNearStart = nativeEvent.contentOffset.y < HISTORY_THRESHOLD
      if (store.messageList.length && isNearStart && !store.isLoadingMoreConversationMessages) {
        void store.loadMoreConversationMessages()
      }
    },
    [store, history],
  )
  return { ...engine, keepVisiblePosition, onScroll }
}
