import { useCallback, useEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Calls `onEndReached` each time the end of a scroll view becomes visible, also if it needs no scrolling. */
export function useScrollEndReached(onEndReached: () => void, threshold = 50) {
  const hasTold = useRef(false)
  const [contentHeight, setContentHeight] = useState(0)
  const [visibleHeight, setVisibleHeight] = useState(0)

  useEffect(() => {
    if (contentHeight > 0 && visibleHeight > 0 && contentHeight <= visibleHeight) onEndReached()
  }, [contentHeight, visibleHeight, onEndReached])

  const handleScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { layoutMeasurement, contentOffset, contentSize } = nativeEvent
      const isAtEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - threshold
      if (isAtEnd && !hasTold.current) onEndReached()
      hasTold.current = isAtEnd
    },
    [onEndReached, threshold],
  )
  const handleContentSizeChange = useCallback(
    (_width: number, height: number) => setContentHeight(height),
    [],
  )
  const handleLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setVisibleHeight(nativeEvent.layout.height),
    [],
  )
  return { handleScroll, handleContentSizeChange, handleLayout }
}
