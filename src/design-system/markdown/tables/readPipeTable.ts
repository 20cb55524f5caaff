import { makeRichCell, type TableRow } from './richCell'

const DELIMITERS = /^\|?\s*:?-+:?\s*(\|\s*:?-+:?\s*)*\|?$/

/** Text that neither Markdown nor its typographic replacements would change, so it needs no parsing. */
const PLAIN = /^(?!.*([ .,])\1)[\p{L}\p{M}\p{N} .,%]*$/u

/** Splits a table row at its `|` characters. An escaped `\|` belongs to the cell's text. */
function cellsOf(line: string) {
  const cells = line.trim().split(/(?<!\\)\|/)
  if (cells[0] === '') cells.shift()
  if (cells.at(-1) === '') cells.pop()
  return cells.map((cell) => cell.replaceAll('\\|', '|').trim())
}

type ReadInline = (markdown: string) => string
export type ReadLines = Map<string, TableRow>

/**
 * Reads a block that consists of one Markdown table, and returns undefined for any other block. `known`
 * caches the parsed rows, because a table of hundreds of rows is read many times a second while it streams
 * in.
 */
export function readPipeTable(
  content: string,
  known: ReadLines,
  readInline: ReadInline,
): TableRow[] | undefined {
  const [head, delimiters = '', ...body] = content.trimEnd().split('\n')
  const isTable = head.startsWith('|') && DELIMITERS.test(delimiters.trim())
  if (!isTable || !body.every((line) => line.startsWith('|'))) return undefined
  const { length } = cellsOf(head)
  if (length === 0 || length !== cellsOf(delimiters).length) return undefined

  const read = (line: string, isHeader: boolean) => {
    const key = `${length}${isHeader}${line}`
    let row = known.get(key)
    if (!row) {
      const cells = cellsOf(line)
      row = {
        isHeader,
        cells: Array.from({ length }, (_, column) => {
          const text = cells[column] ?? ''
          return makeRichCell(PLAIN.test(text) ? text : readInline(text))
        }),
      }
      known.set(key, row)
    }
    return row
  }
  return [read(head, true), ...body.map((line) => read(line, false))]
}
