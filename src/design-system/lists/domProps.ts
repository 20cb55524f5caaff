import type { CSSProperties } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

const SIDES: Record<string, [string, string] | undefined> = {
  paddingHorizontal: ['paddingLeft', 'paddingRight'],
  paddingVertical: ['paddingTop', 'paddingBottom'],
  marginHorizontal: ['marginLeft', 'marginRight'],
  marginVertical: ['marginTop', 'marginBottom'],
}

/** Converts a React Native style to a DOM style, which has no `paddingHorizontal`. */
export function domStyle(style: StyleProp<ViewStyle>): CSSProperties | undefined {
  if (!style) return undefined
  const result: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(StyleSheet.flatten(style))) {
    if (value !== undefined) for (const side of SIDES[name] ?? [name]) result[side] = value
  }
  return result
}

const STYLE_PROPS = ['ListHeaderComponentStyle', 'ListFooterComponentStyle', 'columnWrapperStyle']

// Props that only the scroll views of phones have. On a DOM element they would be unknown attributes.
const PHONE_ONLY = [
  'alwaysBounceHorizontal',
  'alwaysBounceVertical',
  'automaticallyAdjustKeyboardInsets',
  'bounces',
  'contentInsetAdjustmentBehavior',
  'decelerationRate',
  'directionalLockEnabled',
  'fadingEdgeLength',
  'indicatorStyle',
  'keyboardDismissMode',
  'keyboardShouldPersistTaps',
  'nestedScrollEnabled',
  'overScrollMode',
  'pagingEnabled',
  'persistentScrollbar',
  'renderScrollComponent',
  'scrollIndicatorInsets',
  'scrollsToTop',
]

export function domProps(props: Record<string, unknown>) {
  const result = { ...props }
  for (const name of PHONE_ONLY) delete result[name]
  for (const name of STYLE_PROPS) if (result[name]) result[name] = domStyle(result[name] as ViewStyle)
  return result
}
