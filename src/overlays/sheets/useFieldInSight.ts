import { type RefObject, useRef } from 'react'
import { Platform, type ScrollView, type ScrollViewProps } from 'react-native'
import { Spacing } from '@/design-system/theme/tokens'
import { focusedInput } from '../hosts/focusedInput'

/**
 * Props for a `ScrollView` that keep its focused text field in sight when the field gets the focus, when the keyboard
 * takes room and when the text grows. Android and browsers do so by themselves.
 */
export function useFieldInSight(scroll: RefObject<ScrollView | null>): ScrollViewProps | undefined {
  // `caret` is the estimated distance of the caret from the top of the field.
  const sight = useRef({ top: 0, height: 0, fieldHeight: 0, caret: Infinity }).current
  if (Platform.OS !== 'ios') return undefined

  const follow = (isGrowth = false) => {
    if (!scroll.current) return
    const show = (_x: number, y: number, _width: number, height: number) => {
      const isTaller = height > sight.fieldHeight
      sight.fieldHeight = height
      // The content may also have grown elsewhere, and the screen may be scrolling there.
      if (isGrowth && !isTaller) return
      if (isGrowth) sight.caret = height
      // Shows the end of the field, but keeps the caret in sight if the field is taller than the room.
      const hidden = Math.min(height + Spacing.L - sight.height, sight.caret - Spacing.XXL)
      if (y + hidden > sight.top) scroll.current?.scrollTo({ y: y + hidden, animated: false })
    }
    // Fails if the field is not in the `ScrollView`.
    focusedInput()?.measureLayout(scroll.current, show, () => {})
  }
  return {
    onScroll: ({ nativeEvent }) => {
      sight.top = nativeEvent.contentOffset.y
    },
    onLayout: ({ nativeEvent }) => {
      const { height } = nativeEvent.layout
      const isLower = height < sight.height
      sight.height = height
      if (isLower) follow()
    },
    onContentSizeChange: () => follow(true),
    // A tap moves the caret to the finger.
    onTouchStart: ({ nativeEvent }) => {
      sight.caret = nativeEvent.locationY
    },
    onFocus: () => follow(),
  }
}
