import type { TableRow } from './richCell'

/**
 * Splits a long table into parts of at least `length` rows, but never through a cell that spans several rows.
 */
export function cutRows(rows: TableRow[], length: number): TableRow[][] {
  const parts: TableRow[][] = []
  let start = 0
  let reach = 0
  rows.forEach(({ cells }, row) => {
    for (const { rowSpan } of cells) reach = Math.max(reach, row + rowSpan)
    const end = row + 1
    if (end === rows.length || (end - start >= length && reach <= end)) {
      parts.push(rows.slice(start, end))
      start = end
    }
  })
  return parts
}
