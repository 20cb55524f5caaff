import type { CSSProperties } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

const SIDES: Record<string, [string, string] | undefined> = {
  paddingHorizontal: ['paddingLeft', 'paddingRight'],
  paddingVertical: ['paddingTop', 'paddingBottom'],
  marginHorizontal: ['marginLeft', 'marginRight'],
  marginVertical: ['marginTop', 'marginBottom'],
}

type Layer = Record<string, unknown> | null | undefined | false

/**
 * Converts a React Native style to a DOM style. Unistyles keeps values in non-enumerable properties, which a
 * spread would miss, and CSS has no `paddingHorizontal`.
 */
export function domStyle(style: StyleProp<ViewStyle>): CSSProperties | undefined {
  if (!style) return undefined
  const layers = (Array.isArray(style) ? style.flat(9) : [style]) as Layer[]
  const result: Record<string, unknown> = {}
  for (const layer of layers) {
    if (!layer) continue
    for (const name of Object.getOwnPropertyNames(layer)) {
      if (name.startsWith('unistyles_') || layer[name] === undefined) continue
      for (const side of SIDES[name] ?? [name]) result[side] = layer[name]
    }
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
  'scrollIndicatorInsets',
  'scrollsToTop',
]

export function domProps(props: Record<string, unknown>) {
  const result = { ...props }
  for (const name of PHONE_ONLY) delete result[name]
  for (const name of STYLE_PROPS) if (result[name]) result[name] = domStyle(result[name] as ViewStyle)
  return result
}
