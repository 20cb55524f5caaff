import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Start or end of an animation. Has only properties that can be animated without a new layout. */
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
  /**
   * "again" restarts each pass at `from`; "to-and-fro" reverses the direction after each pass. Both never
   * end.
   */
  repeat?: 'again' | 'to-and-fro'
}

export type MotionViewProps = {
  /** The animation restarts when any of these values changes. */
  motion: Motion
  /** Stops the view in its current pose. After a pause the animation starts from the beginning. */
  isPaused?: boolean
  /** Delays the start until current touches and screen transitions have ended. */
  waitsForInteractions?: boolean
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
