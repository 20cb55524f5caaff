import type { Motion } from './motion'

export type SkeletonBandProps = {
  /** From left to right. */
  colors: readonly string[]
  /** How far the band moves to either side. */
  travel: number
  duration: number
  isPaused: boolean
}

export const sweep = (travel: number, duration: number): Motion => ({
  from: { x: -travel },
  to: { x: travel },
  duration,
  repeat: 'again',
})
