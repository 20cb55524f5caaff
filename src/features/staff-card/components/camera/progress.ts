import type { ComponentType, ReactNode } from 'react'

/**
 * Returns a path's attributes at `progress`, from 0 to 1. Must be a worklet: phones call it on the UI thread.
 */
export type PathPose = (progress: number) => {
  d?: string
  opacity?: number
  strokeOpacity?: number
  strokeDashoffset?: number
}

type PathProps = {
  d?: string
  fill?: string
  fillRule?: 'evenodd'
  stroke?: string
  strokeWidth?: number
  strokeLinecap?: 'round'
  strokeDasharray?: string
}

/** The components that draw animated paths. The browser and phone versions both have this type. */
export type Drawing<Progress> = {
  /** Animates to `target` whenever it changes. */
  useProgress: (target: number, duration: number) => Progress
  Canvas: ComponentType<{ width: number; height: number; children: ReactNode }>
  Path: ComponentType<PathProps>
  MovingPath: ComponentType<PathProps & { progress: Progress; pose: PathPose }>
}
