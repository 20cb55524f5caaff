import { EmojisData } from '@/foundation/constants/AppConstants'
import { EMOJI_SIZE, EMOJI_SPACING, FOCUS_SHIFT, shiftOf } from './emojiPanel'

/** Between the edge of the panel, or of the screen, and what lies inside. */
export const SIDE = 16
const ABOVE_BUTTON = 8
const LAST = EmojisData.length - 1

type Range = { minX: number; maxX: number }

/** Where on the screen each emoji is met while none is focused. `panelX` is the panel's left edge. */
export function getDefaultRangePosition(panelX: number): Range[] {
  'worklet'
  const ranges: Range[] = []
  let minX = panelX + SIDE
  for (let index = 0; index <= LAST; index++) {
    let maxX = minX + EMOJI_SIZE
    if (index === 0) maxX = minX + Math.round(EMOJI_SIZE + EMOJI_SPACING / 2)
    else if (index < LAST) maxX = Math.round(minX + EMOJI_SIZE + EMOJI_SPACING)
    ranges.push({ minX, maxX })
    minX = maxX
  }
  return ranges
}

/** Whether a finger that has moved so far up (negative) or down still means the panel. */
export function checkAllowRangeSafety(translationY: number) {
  'worklet'
  return translationY > -100 && translationY < 150
}

/** The ranges as the emojis stand now: the focused one is wider, the others have moved away from it. */
export function rangesAround(focused: number | null, panelX: number): Range[] {
  'worklet'
  const ranges = getDefaultRangePosition(panelX)
  if (focused === null) return ranges
  return ranges.map(({ minX, maxX }, index) => {
    const shift = shiftOf(index, focused)
    return index === focused
      ? { minX: minX - FOCUS_SHIFT, maxX: maxX + FOCUS_SHIFT }
      : { minX: minX + shift, maxX: maxX + shift }
  })
}

/** The emoji under the finger, judged by where the emojis stand while `focused` is. */
export function nextFocus(x: number, translationY: number, focused: number | null, panelX: number) {
  'worklet'
  if (!checkAllowRangeSafety(translationY)) return null
  const finger = Math.round(x)
  const index = rangesAround(focused, panelX).findIndex(({ minX, maxX }) => minX <= finger && finger <= maxX)
  return index < 0 ? null : index
}

type Box = { x: number; y: number; width: number; height: number }

/** The panel stands above the button, from its left edge on, and keeps clear of both sides of the screen. */
export function placePanel(
  button: Pick<Box, 'x' | 'y'>,
  panel: Pick<Box, 'width' | 'height'>,
  screenWidth: number,
) {
  'worklet'
  const x = Math.min(button.x, screenWidth - panel.width - SIDE)
  return { x: Math.max(SIDE, x), y: button.y - panel.height - ABOVE_BUTTON }
}
