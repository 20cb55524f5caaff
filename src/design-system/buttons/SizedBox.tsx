import type { ColorValue, DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'

export type SizedBoxProps = {
  width?: DimensionValue
  height?: DimensionValue
  backgroundColor?: ColorValue
  paddingHorizontal?: DimensionValue
  paddingVertical?: DimensionValue
  marginHorizontal?: DimensionValue
  marginVertical?: DimensionValue
  /** The properties above take precedence over this style. */
  customStyle?: StyleProp<ViewStyle>
}

const known = new Map<string, ViewStyle>()

// The whole app uses the same few sizes, so equal boxes share one style object.
function boxStyle(box: Omit<SizedBoxProps, 'customStyle'>): ViewStyle {
  const given = Object.entries(box).filter(([, value]) => value !== undefined)
  const id = JSON.stringify(given)
  let style = known.get(id)
  if (!style) {
    style = Object.fromEntries(given)
    known.set(id, style)
  }
  return style
}

/** A fixed gap, or with a background a divider line. */
export function SizedBox({ customStyle, ...box }: SizedBoxProps) {
  const style = boxStyle(box)
  return <View style={customStyle ? [customStyle, style] : style} />
}
