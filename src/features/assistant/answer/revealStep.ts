import { PixelRatio } from 'react-native'

/** Points per millisecond. Slower for a small system font size, but not faster for a large one. */
export const REVEAL_PX_PER_MS = (20 * Math.min(PixelRatio.getFontScale(), 1)) / 150
export const REVEAL_MAX_DURATION = 2000
/**
 * A start position below any answer. The first frame moves it to the answer's end, so that nothing is hidden.
 */
export const BELOW_ALL = 1_000_000
const USUAL_FRAME = 16
const LONGEST_FRAME = 64

/**
 * Returns the lower edge of the revealed part after a frame. The more content is still hidden, the faster it
 * is revealed. A long frame counts as `LONGEST_FRAME`, so that it does not reveal a large part at once.
 */
export function revealStep(revealY: number, height: number, sinceLastFrame: number | null) {
  'worklet'
  const backlog = height - revealY
  if (backlog <= 0) return height
  const time = Math.min(sinceLastFrame ?? USUAL_FRAME, LONGEST_FRAME)
  const speed = Math.max(REVEAL_PX_PER_MS, backlog / REVEAL_MAX_DURATION)
  return Math.min(height, revealY + speed * time)
}
