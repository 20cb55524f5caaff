import type { ComponentType, ReactElement } from 'react'
import type { Insets, StyleProp, ViewStyle } from 'react-native'

export type IconProps = {
  /** In points. With only one of the two given, the icon is a square of that size. */
  width?: number
  height?: number
  /** Any icon of one colour takes `color`; outlines put `stroke` first, solid icons `fill`. */
  color?: string
  stroke?: string
  fill?: string
  strokeWidth?: number
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  /** How far around the icon a press still counts. */
  hitSlop?: number | Insets
  disabled?: boolean
  testID?: string
  accessibilityLabel?: string
}

/** Also callable as a plain function that gives the drawn element. */
export type IconComponent = (props: IconProps) => ReactElement

/** One path. Without colours it takes the icon's ink, which callers choose. */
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
  /** Size in points when the caller gives none. */
  size: [width: number, height: number]
  viewBox: string
  /** How a shape without colours of its own takes the ink: as a stroke or as a fill. */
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
