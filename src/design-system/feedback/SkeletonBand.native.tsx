import type { ComponentType } from 'react'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { Gradient } from './Gradient'
import { MotionView } from './MotionView'
import { type SkeletonBandProps, sweep } from './skeletonSweep'

export const SkeletonBand: ComponentType<SkeletonBandProps> = ({ colors, travel, duration, isPaused }) => (
  <MotionView motion={sweep(travel, duration)} isPaused={isPaused} waitsForInteractions style={absoluteFill}>
    <Gradient colors={colors} />
  </MotionView>
)
