import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A pose between which a view moves: only what the screen's compositor can do without a new layout. */
export type Pose = {
  opacity?: number
  /** To the right, in points. */
  x?: number
  /** Downwards, in points. */
  y?: number
  scale?: number
  /** In degrees. */
  turn?: number
}

export type Motion = {
  from: Pose
  to: Pose
  duration: number
  delay?: number
  easing?: 'linear' | 'ease'
  /** "again" starts each pass at `from`; "to-and-fro" comes back the way it went. Both never end. */
  repeat?: 'again' | 'to-and-fro'
}

export type MotionViewProps = {
  /** Starts anew when any of its values changes. */
  motion: Motion
  /** Leaves the view where it stands. Set back, the motion starts from the beginning. */
  isPaused?: boolean
  /** Waits until touches and screen transitions under way have ended. */
  waitsForRest?: boolean
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export type MotionView = ComponentType<MotionViewProps>

const fade = (from: number, to: number, duration: number): Motion => ({
  from: { opacity: from },
  to: { opacity: to },
  duration,
})
export const fadeIn = (duration: number) => fade(0, 1, duration)
export const fadeOut = (duration: number) => fade(1, 0, duration)
