import { Spacing } from '@/design-system/theme/tokens'
import type { ProgressStep } from '../../components/activities/ActivitiesProgress'

export const ENTRY_GAP = Spacing.XXL
/** The middle of an entry's picture. */
const DOT = 20

export type Frame = { y: number; height: number }
export type Mark = { y: number; length: number; dotY: number; activated: boolean; isBarActive: boolean }

/** A dot beside each entry, and the bar that leads from it to the next one. */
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
