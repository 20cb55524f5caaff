import { makeRichCell, type TableRow } from './richCell'

const DELIMITERS = /^\|?\s*:?-+:?\s*(\|\s*:?-+:?\s*)*\|?$/

/** Words and figures that neither Markdown nor its typography would change. */
const PLAIN = /^(?!.*([ .,])\1)[\p{L}\p{M}\p{N} .,%]*$/u

/** What stands between the bars of a line. A bar behind a backslash belongs to its cell. */
function cellsOf(line: string) {
  const cells = line.trim().split(/(?<!\\)\|/)
  if (cells[0] === '') cells.shift()
  if (cells.at(-1) === '') cells.pop()
  return cells.map((cell) => cell.replaceAll('\\|', '|').trim())
}

type ReadInline = (markdown: string) => string
export type ReadLines = Map<string, TableRow>

/**
 * Reads a block that is a Markdown table and nothing else; undefined for any other. Its lines are read one by one, and
 * `known` keeps them: a table of hundreds of rows grows many times a second while it arrives.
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
