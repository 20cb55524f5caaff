import type { RichCell, TableRow } from './richCell'

export type PlacedCell = RichCell & { row: number; col: number }
export type TableLayout = { placed: PlacedCell[]; colCount: number; rowCount: number }

const MIN_WIDTH = 40
const MAX_WIDTH = 220
const CHARACTER_WIDTH = 8
const PILL_WIDTH = 12
export const CELL_PADDING = 8

/** Assigns each cell its row and column, skipping the places of cells that span down from earlier rows. */
export function layoutTable(rows: TableRow[]): TableLayout {
  const rowCount = rows.length
  const occupied = rows.map(() => new Set<number>())
  const placed: PlacedCell[] = []
  let colCount = 0
  rows.forEach(({ cells }, row) => {
    let col = 0
    for (const cell of cells) {
      while (occupied[row].has(col)) col += 1
      const rowSpan = Math.min(cell.rowSpan, rowCount - row)
      for (let down = 0; down < rowSpan; down += 1) {
        for (let right = 0; right < cell.colSpan; right += 1) occupied[row + down].add(col + right)
      }
      placed.push({ ...cell, rowSpan, row, col })
      col += cell.colSpan
      colCount = Math.max(colCount, col)
    }
  })
  return { placed, colCount, rowCount }
}

/**
 * A word with a wide letter or several capitals, such as "Now", "VND" and "STATUS". With the usual width it could
 * break inside.
 */
const WIDE_WORD = /^(?=.*([mwMW%]|\p{Lu}.*\p{Lu}))\S+$/u

/** Estimates the width from the longest line, so that no text has to be measured. */
export function estimateCellWidth({ plainText, runs }: RichCell) {
  const lines = plainText.split('\n')
  const longest = Math.max(...lines.map((line) => line.length + (WIDE_WORD.test(line) ? 1 : 0)))
  const pill = runs.some(({ backgroundColor }) => backgroundColor) ? PILL_WIDTH : 0
  return Math.min(MAX_WIDTH, Math.max(MIN_WIDTH, CHARACTER_WIDTH * longest + 2 * CELL_PADDING + pill))
}

/** Cells that span several columns do not affect the widths. */
export function columnWidths({ placed, colCount }: TableLayout) {
  const widths = Array<number>(colCount).fill(MIN_WIDTH)
  for (const cell of placed) {
    if (cell.colSpan === 1) widths[cell.col] = Math.max(widths[cell.col], estimateCellWidth(cell))
  }
  return widths
}

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
