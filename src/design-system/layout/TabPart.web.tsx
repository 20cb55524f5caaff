import { useRef } from 'react'
import type { ViewProps } from 'react-native'
import View from 'react-native-web/dist/exports/View'

/**
 * The `View` that react-native-tab-view uses in a browser. A covered screen measures 0, which would make the
 * tab view unmount all pages but the active one. So once the pages have been visible, a width of 0 is not
 * reported. Hidden pages are `inert`, because focusing a field in one of them would scroll all pages
 * sideways.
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
