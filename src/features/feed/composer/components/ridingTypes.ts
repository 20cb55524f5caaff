import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A view that moves while the keyboard is open. `x`, `y` and `opacity` apply only then. */
export type Riding = ComponentType<{
  x?: number
  y?: number
  opacity?: number
  /** Also moves the view up by the height of the keyboard. */
  isAboveKeyboard?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}>
