import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import type { ListRef } from './virtualListTypes'

/**
 * For the list of a tab: pressing the selected tab again scrolls the list to its top, or reloads it if it is
 * already there. Pass `ref` and `onScroll` to the list. Of several lists side by side, only the one with
 * `isInFront` reacts.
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
  /** Without an animation, for a list whose content is being replaced. */
  const jumpToTop = useCallback(() => {
    if (offset.current > 0) void ref.current?.scrollToOffset({ offset: 0, animated: false })
  }, [])
  return { ref, onScroll, jumpToTop }
}
