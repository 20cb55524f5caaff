import { makeRichCell, type TableRow } from './richCell'

export type TablePart = { type: 'markdown'; content: string } | { type: 'table'; rows: TableRow[] }

const TABLE_START = /<table[\s>]/i
const TABLE = /<table(?:\s[^>]*)?>([\s\S]*?)<\/table>/gi
const ROW = /<tr(?:\s[^>]*)?>([\s\S]*?)<\/tr>/gi
const CELL = /<(th|td)(\s[^>]*)?>([\s\S]*?)<\/\1>/gi

/** Largest `colspan`, so that a single cell cannot create a huge grid. */
const WIDEST_SPAN = 100

/** Largest number of grid places that all spanning cells of a table may cover together. */
const MOST_SPANNED = 20_000

const spanIn = (attributes: string, name: 'rowspan' | 'colspan') => {
  const digits = new RegExp(`${name}\\s*=\\s*["']?(\\d+)`, 'i').exec(attributes)?.[1]
  return Math.max(1, Number(digits ?? 1))
}

/** Resets the spans of a cell that would exceed `MOST_SPANNED`. */
function limitSpans(rows: TableRow[]) {
  let left = MOST_SPANNED
  rows.forEach(({ cells }, row) => {
    for (const cell of cells) {
      cell.rowSpan = Math.min(cell.rowSpan, rows.length - row)
      const places = cell.rowSpan * cell.colSpan
      if (places === 1) continue
      if (places > left) cell.rowSpan = cell.colSpan = 1
      else left -= places
    }
  })
  return rows
}

const readRows = (table: string): TableRow[] =>
  limitSpans(
    [...table.matchAll(ROW)].flatMap(([, row]) => {
      const cells = [...row.matchAll(CELL)]
      if (!cells.length) return []
      return {
        isHeader: cells.every(([, kind]) => kind.toLowerCase() === 'th'),
        cells: cells.map(([, , attributes = '', markup]) =>
          makeRichCell(
            markup,
            spanIn(attributes, 'rowspan'),
            Math.min(WIDEST_SPAN, spanIn(attributes, 'colspan')),
          ),
        ),
      }
    }),
  )

const CODE = /(?<=^|\n)[ \t]*(```|~~~)[\s\S]*?(?:\n[ \t]*\1|$)|`[^`\n]+`/g

/**
 * Replaces `<` inside code by a blank, so that a table in a code sample is not read as a table. The length
 * stays the same, so that match positions also fit the original text.
 */
export const hideCode = (content: string) => content.replace(CODE, (code) => code.replaceAll('<', ' '))

/** Splits Markdown at its HTML tables. Omits a table that is not closed yet, and the text after it. */
export function splitHtmlTables(content: string): TablePart[] {
  const markup = TABLE_START.test(content) ? hideCode(content) : ''
  if (!TABLE_START.test(markup)) return [{ type: 'markdown', content }]
  const parts: TablePart[] = []
  let end = 0
  for (const match of markup.matchAll(TABLE)) {
    if (match.index > end) parts.push({ type: 'markdown', content: content.slice(end, match.index) })
    const start = match.index
    end = start + match[0].length
    parts.push({ type: 'table', rows: readRows(content.slice(start, end)) })
  }
  const rest = content.slice(end)
  const open = markup.slice(end).search(TABLE_START)
  const tail = open < 0 ? rest : rest.slice(0, open)
  if (tail.trim()) parts.push({ type: 'markdown', content: tail })
  return parts
}
