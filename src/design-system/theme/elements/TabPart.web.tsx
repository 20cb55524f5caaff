import { useRef } from 'react'
import type { ViewProps } from 'react-native'
import View from 'react-native-web/dist/exports/View'

/**
 * What pages beside one another are made of. Covered by another screen they keep the size that they had: at a width
 * of 0 every page but the one in front would be taken down, with its place, its input and its ear for the app's events.
 * Before they have ever been seen, the one in front is enough.
 * Pages out of sight are out of reach as well: a focused field in one of them would pull all pages aside.
 */
export default function TabPart({ onLayout, ...props }: ViewProps) {
  const wasSeen = useRef(false)
  const measured: ViewProps['onLayout'] = (event) => {
    const isSeen = event.nativeEvent.layout.width > 0
    if (isSeen || !wasSeen.current) onLayout?.(event)
    wasSeen.current ||= isSeen
  }
  const reach = { inert: props['aria-hidden'] }
  return <View {...props} {...reach} onLayout={onLayout && measured} />
}
