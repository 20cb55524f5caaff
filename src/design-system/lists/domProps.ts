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
 * A style as a plain page element takes it. Theme style sheets keep their values where a spread does not see them,
 * and the browser knows no "horizontal" padding.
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

// What only the scroll views of phones know; on a page element they would be unknown attributes.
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
