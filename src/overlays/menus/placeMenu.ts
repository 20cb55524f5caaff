/** Position and size in the window. */
export type Box = { x: number; y: number; width: number; height: number }
type Size = { width: number; height: number }

const GAP = 4
const MARGIN = 16

/** Places the menu below the box, or above if there is more room. The right edges are aligned. */
export function placeMenu(box: Box, menu: Size, window: Size, bottomInset: number) {
  const end = box.y + box.height
  const below = window.height - end - bottomInset - MARGIN
  const above = box.y - MARGIN
  const opensUpwards = below < menu.height && above > below
  const left = box.x + box.width - menu.width
  return {
    width: menu.width,
    left: Math.max(MARGIN, Math.min(left, window.width - menu.width - MARGIN)),
    maxHeight: opensUpwards ? above : below,
    ...(opensUpwards ? { bottom: window.height - box.y + GAP } : { top: end + GAP }),
  }
}
