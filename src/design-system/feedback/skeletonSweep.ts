import type { RefObject } from 'react'
import type { View } from 'react-native'
import type { Motion } from './motion'

export type SkeletonBandProps = {
  /** The block that the band sweeps across. */
  block: RefObject<View | null>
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
