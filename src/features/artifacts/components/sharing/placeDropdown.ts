/** In the window. */
export type Box = { x: number; y: number; width: number; height: number }

const GAP = 4
const MARGIN = 16
/** With less room below, it opens upwards where there is more. */
const ENOUGH = 160
const MIN_HEIGHT = 100

/** Where the list of a row goes, and how high it may be. */
export function placeDropdown(row: Box, windowHeight: number, bottomInset: number) {
  const end = row.y + row.height
  const below = windowHeight - end - bottomInset - MARGIN
  const above = row.y - MARGIN
  const opensUpwards = below < ENOUGH && above > below
  return {
    left: row.x,
    width: row.width,
    maxHeight: Math.max(MIN_HEIGHT, opensUpwards ? above : below),
    ...(opensUpwards ? { bottom: windowHeight - row.y + GAP } : { top: end + GAP }),
  }
}
