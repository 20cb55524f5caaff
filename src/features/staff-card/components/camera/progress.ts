import type { ComponentType, ReactNode } from 'react'

/** Tells how a path looks `progress` of the way. Runs beside the app's script on phones: mark it as a worklet. */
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

/** What is drawn of moving paths; both forms follow it. */
export type Drawing<Progress> = {
  /** Glides to its target whenever that changes. */
  useProgress: (target: number, duration: number) => Progress
  Canvas: ComponentType<{ width: number; height: number; children: ReactNode }>
  Path: ComponentType<PathProps>
  MovingPath: ComponentType<PathProps & { progress: Progress; pose: PathPose }>
}
