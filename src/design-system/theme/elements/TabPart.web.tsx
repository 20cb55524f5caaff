import type { ViewProps } from 'react-native'
import View from 'react-native-web/dist/exports/View'

/**
 * What pages beside one another are made of. Covered by another screen they keep the size that they had: at a width
 * of 0 every page but the one in front would be taken down, with its place, its input and its ear for the app's events.
 * Pages out of sight are out of reach as well: a focused field in one of them would pull all pages aside.
 */
export default function TabPart({ onLayout, ...props }: ViewProps) {
  const measured: ViewProps['onLayout'] = (event) => {
    if (event.nativeEvent.layout.width > 0) onLayout?.(event)
  }
  const reach = { inert: props['aria-hidden'] }
  return <View {...props} {...reach} onLayout={onLayout && measured} />
}
