import type { ComponentType, ReactElement } from 'react'
import type { Insets, StyleProp, ViewStyle } from 'react-native'

export type IconProps = {
  /** In points. With only `width` or only `height`, the icon is a square of that size. */
  width?: number
  height?: number
  /** Colour of a single-colour icon. `stroke` takes precedence in outline icons, `fill` in solid ones. */
  color?: string
  stroke?: string
  fill?: string
  strokeWidth?: number
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  /** Enlarges the touch area around the icon, in points. */
  hitSlop?: number | Insets
  disabled?: boolean
  testID?: string
  accessibilityLabel?: string
}

/** Can also be called as a plain function, which returns the element. */
export type IconComponent = (props: IconProps) => ReactElement

/** One path. Without `fill` and `stroke` it has the icon's `ink` colour. */
export type Shape = {
  d: string
  fill?: string
  stroke?: string
  strokeWidth?: number
  opacity?: number
  /** An SVG matrix that places the path in the view box. */
  transform?: string
}

export type Drawing = {
  /** Default size, in points. */
  size: [width: number, height: number]
  viewBox: string
  /** Whether `ink` is the stroke or the fill colour of shapes without colours of their own. */
  kind: 'line' | 'solid'
  ink: string
  shapes: readonly (string | Shape)[]
}

export type CanvasProps = {
  drawing: Drawing
  width: number
  height: number
  ink: string
  strokeWidth: number
  testID?: string
}

export type Canvas = ComponentType<CanvasProps>
export type PressArea = ComponentType<{ hitSlop?: number | Insets }>
