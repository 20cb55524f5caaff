import { responsiveHeight } from '@/design-system/theme/scaling'

export const BAR_COUNT = 22
export const MIN_HEIGHT = responsiveHeight(4)
export const MAX_HEIGHT = responsiveHeight(24)
const DELAY_STEP_MS = 45

export type BarMotion = { height: number; duration: number; delay: number }

/** Random values for one bar: its maximum height and the duration of a rise. */
export const drawBarMotion = (index: number): BarMotion => ({
  height: MIN_HEIGHT + Math.random() * (MAX_HEIGHT - MIN_HEIGHT),
  duration: 350 + Math.random() * 300,
  delay: index * DELAY_STEP_MS,
})

export const barStyle = { width: 3, height: MIN_HEIGHT, borderRadius: 2 }
