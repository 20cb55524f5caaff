import { EmojisData } from '@/foundation/constants/AppConstants'
import { EMOJI_SIZE, EMOJI_SPACING, FOCUS_SHIFT, shiftOf } from './emojiPanel'

/** The margin at both sides inside the panel, and between the panel and the edges of the screen. */
export const SIDE = 16
const ABOVE_BUTTON = 8
const LAST = EmojisData.length - 1

type Range = { minX: number; maxX: number }

/**
 * The horizontal range of each emoji on the screen while none is focused. `panelX` is the panel's left edge.
 */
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

/** Tells whether the finger is still near the panel. `translationY` is negative above the start. */
export function checkAllowRangeSafety(translationY: number) {
  'worklet'
  return translationY > -100 && translationY < 150
}

/** The ranges while an emoji is focused: its own is wider, the others have moved aside. */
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

/**
 * Returns the index of the emoji under the finger. `focused` is the emoji focused until now, which affects
 * all ranges.
 */
export function nextFocus(x: number, translationY: number, focused: number | null, panelX: number) {
  'worklet'
  if (!checkAllowRangeSafety(translationY)) return null
  const finger = Math.round(x)
  const index = rangesAround(focused, panelX).findIndex(({ minX, maxX }) => minX <= finger && finger <= maxX)
  return index < 0 ? null : index
}

type Box = { x: number; y: number; width: number; height: number }

/** Places the panel above the button, aligned with its left edge but within the margins of the screen. */
export function placePanel(
  button: Pick<Box, 'x' | 'y'>,
  panel: Pick<Box, 'width' | 'height'>,
  screenWidth: number,
) {
  'worklet'
  const x = Math.min(button.x, screenWidth - panel.width - SIDE)
  return { x: Math.max(SIDE, x), y: button.y - panel.height - ABOVE_BUTTON }
}
