import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import type { ListRef } from './virtualListTypes'

/**
 * For the list of a tab: a second press on the tab scrolls it up, and at its top loads it again. The list takes the
 * `ref` and `onScroll`. Of several lists side by side only the one in front is meant.
 */
export function useTabPress(reload: () => void, isInFront = true) {
  const ref = useRef<ListRef>(null)
  const offset = useRef(0)
  const tabPress = useRef({ scrollToTop: () => {} })
  tabPress.current.scrollToTop = () => {
    if (!isInFront) return
    if (offset.current > 0) void ref.current?.scrollToOffset({ offset: 0, animated: true })
    else reload()
  }
  useScrollToTop(tabPress)

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y
  }, [])
  /** Without a move that anybody sees, for a list that shows something else from now on. */
  const jumpToTop = useCallback(() => {
    if (offset.current > 0) void ref.current?.scrollToOffset({ offset: 0, animated: false })
  }, [])
  return { ref, onScroll, jumpToTop }
}
