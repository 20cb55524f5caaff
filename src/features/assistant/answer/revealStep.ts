import { PixelRatio } from 'react-native'

/** Points a millisecond; larger letters are not uncovered faster. */
export const REVEAL_PX_PER_MS = (20 * Math.min(PixelRatio.getFontScale(), 1)) / 150
export const REVEAL_MAX_DURATION = 2000
/** Below the end of any answer: the first frame takes the line back to the end. */
export const BELOW_ALL = 1_000_000
const USUAL_FRAME = 16
const LONGEST_FRAME = 64

/**
 * Where the lower edge of the uncovered part stands after a frame. A large backlog shrinks in proportion to its size;
 * a stalled frame does not uncover a large jump at once.
 */
export function revealStep(revealY: number, height: number, sinceLastFrame: number | null) {
  'worklet'
  const backlog = height - revealY
  if (backlog <= 0) return height
  const time = Math.min(sinceLastFrame ?? USUAL_FRAME, LONGEST_FRAME)
  const speed = Math.max(REVEAL_PX_PER_MS, backlog / REVEAL_MAX_DURATION)
  return Math.min(height, revealY + speed * time)
}
