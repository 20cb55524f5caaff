import type { ComponentType } from 'react'
import type { StatusBarProps as SystemProps } from 'react-native'

export type StatusBarProps = Pick<SystemProps, 'animated' | 'backgroundColor' | 'barStyle' | 'translucent'>

/** Styles the system's status bar while it is mounted. Of several, the one mounted last decides. */
export type StatusBarComponent = ComponentType<StatusBarProps>
