import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A part that takes another place while the keyboard is open. `x`, `y` and `opacity` tell that place. */
export type Riding = ComponentType<{
  x?: number
  y?: number
  opacity?: number
  /** Further up by the keyboard's height. */
  isAboveKeyboard?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}>
