import { Spacing } from '@/design-system/theme/tokens'
import type { ProgressStep } from '../../components/activities/ActivitiesProgress'

export const ENTRY_GAP = Spacing.XXL
/** The distance from the top of an entry to the middle of its avatar. */
const DOT = 20

export type Frame = { y: number; height: number }
export type Mark = { y: number; length: number; dotY: number; activated: boolean; isBarActive: boolean }

/** The dot next to each entry, and the bar from there to the next dot. */
export function timelineMarks(frames: readonly Frame[], currentStep?: ProgressStep): Mark[] {
  return frames.map(({ y, height }, position) => {
    const isLastOfSeveral = position > 0 && position === frames.length - 1
    const activated = position > 0 || currentStep === 'approved'
    return {
      y: isLastOfSeveral ? y : y + DOT,
      length: isLastOfSeveral ? DOT : height + ENTRY_GAP,
      dotY: y + DOT,
      activated,
      isBarActive: activated && frames.length > 2,
    }
  })
}
