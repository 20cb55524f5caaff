import { deviceHeight } from '@/foundation/constants/deviceSize'
import { nearestNormalAspectRatio } from '@/foundation/helpers/figures'

export const THUMBNAIL_MAX_HEIGHT = 0.7 * deviceHeight
export const THUMBNAIL_MIN_HEIGHT = 140
export const THUMBNAIL_HORIZONTAL_SEPARATOR = 2
export const THUMBNAIL_VERTICAL_SEPARATOR = 2

const GAP_X = THUMBNAIL_HORIZONTAL_SEPARATOR
const GAP_Y = THUMBNAIL_VERTICAL_SEPARATOR

/** From this number of items on, the collage is always the same, whatever the aspect ratios. */
export const COLLAGE_OF_MANY = 5

export type Size = { width: number; height: number }
export type Tile = Size & { x: number; y: number }
export type RatioTemplate = '1:1' | '2:1' | '2:3'

type Grid = {
  count: number
  /** Natural size of the first item; only its ratio counts. */
  first: Size
  width: number
  maxHeight?: number
  minHeight?: number
}

/** Chooses the collage by the first item's shape: square, landscape or portrait. */
export function ratioTemplate({ width, height }: Size): RatioTemplate {
  const [p, q] = nearestNormalAspectRatio(width, height).split(':').map(Number)
  return p > q ? '2:1' : p < q ? '2:3' : '1:1'
}

const squares = (count: number, side: number, x = 0, y = 0): Tile[] =>
  Array.from({ length: count }, (_, i) => ({ x, y: y + i * (side + GAP_Y), width: side, height: side }))

const inRow = (count: number, width: number, height: number, y = 0): Tile[] => {
  const share = (width - GAP_X * (count - 1)) / count
  return Array.from({ length: count }, (_, i) => ({ x: i * (share + GAP_X), y, width: share, height }))
}

/** The first item's height at the given width, within the limits. If they conflict, `minHeight` applies. */
const heightAt = ({ first, maxHeight, minHeight }: Grid, width: number, cap = THUMBNAIL_MAX_HEIGHT) =>
  Math.max(
    Math.min((first.height * width) / first.width, maxHeight ?? cap),
    minHeight ?? THUMBNAIL_MIN_HEIGHT,
  )

/** The first item on the left, as high as the column of squares beside it. */
const besideColumn = (count: number, width: number, side: number): Tile[] => [
  { x: 0, y: 0, width: width - GAP_X - side, height: count * side + (count - 1) * GAP_Y },
  ...squares(count, side, width - side),
]

const half = (width: number) => (width - GAP_X) / 2

const layouts: Record<RatioTemplate, (grid: Grid) => Tile[]> = {
  '1:1': ({ count, width }) => {
    const side = half(width)
    if (count === 3) return besideColumn(2, width, side)
    return [...inRow(2, width, side), ...(count === 4 ? inRow(2, width, side, side + GAP_Y) : [])]
  },
  '2:1': (grid) => {
    const { count, width } = grid
    const small =
      count === 2 ? (THUMBNAIL_MAX_HEIGHT - GAP_Y) / 2 : (width - GAP_X * (count - 2)) / (count - 1)
    const height = heightAt(grid, width, THUMBNAIL_MAX_HEIGHT - small - GAP_Y)
    return [{ x: 0, y: 0, width, height }, ...inRow(count - 1, width, small, height + GAP_Y)]
  },
  '2:3': (grid) => {
    const { count, width } = grid
    if (count === 2) return inRow(2, width, heightAt(grid, half(width)))
    return besideColumn(count - 1, width, count === 3 ? half(width) : 0.32 * width)
  },
}

function collageOfMany(width: number): Tile[] {
  const large = Math.floor(half(width))
  const small = Math.floor((width - 2 * GAP_X) / 3)
  const spread = (count: number, side: number, y: number) =>
    Array.from({ length: count }, (_, i) => ({
      x: (i * (width - side)) / (count - 1),
      y,
      width: side,
      height: side,
    }))
  return [...spread(2, large, 0), ...spread(3, small, large + GAP_Y)]
}

/** Position and size of the tiles, at most five. */
export function gridTiles(grid: Grid): Tile[] {
  if (grid.count >= COLLAGE_OF_MANY) return collageOfMany(grid.width)
  if (grid.count === 1) return [{ x: 0, y: 0, width: grid.width, height: heightAt(grid, grid.width) }]
  return layouts[ratioTemplate(grid.first)](grid)
}
