import { cellMarkup } from '../cellMarkup'
import { type MarkdownNode, parseInline, parseMarkdown } from '../parseMarkdown'
import { cutRows } from './cutRows'
import { columnWidths, estimateCellWidth, layoutTable } from './layoutTable'
import { readPipeTable } from './readPipeTable'
import { makeRichCell, type TableRow } from './richCell'
import { splitHtmlTables } from './splitHtmlTables'

const rowsOf = (html: string) => {
  const [part] = splitHtmlTables(`<table>${html}</table>`)
  return part.type === 'table' ? part.rows : []
}

test.each<[string, string, object[]]>([
  ['consecutive line breaks in a cell are merged into one', 'a <br/> <BR> b', [{ text: 'a\nb' }]],
  ['an escaped HTML tag in a cell is shown as text', '&lt;b&gt; x &amp;lt;', [{ text: '<b> x &lt;' }]],
  [
    'bold text as HTML tag and as Markdown asterisks',
    '<b>a</b> b **c**',
    [{ text: 'a', bold: true }, { text: ' b ' }, { text: 'c', bold: true }],
  ],
  [
    'a style that is never closed applies to the rest of the cell',
    'a **b<i>c</b>',
    [{ text: 'a ' }, { text: 'b', bold: true }, { text: 'c', bold: true, italic: true }],
  ],
  [
    'colours are applied, CSS with a url() is ignored',
    '<span style="color: red; background: url(x)">a</span>',
    [{ text: 'a', color: 'red' }],
  ],
  [
    'a style attribute in typographic quotes is read',
    '<span style=“font-weight:700”>a</span>',
    [{ text: 'a', bold: true }],
  ],
  [
    'comparisons are no tags',
    '<3 days: lead; >**3 days**: director',
    [{ text: '<3 days: lead; >' }, { text: '3 days', bold: true }, { text: ': director' }],
  ],
  ['other tags are removed and their text is kept', '<p>a <a href="x">b</a></p>', [{ text: 'a b' }]],
])('%s', (_, markup, runs) => expect(makeRichCell(markup).runs).toEqual(runs))

test('HTML tables are split from the Markdown, and an unclosed table hides the text after it', () => {
  const table = '<TABLE class="x"><tr><td>1</td></tr></TABLE>'
  expect(
    splitHtmlTables(`a${table}b<table><tr>`).map((part) => ('content' in part ? part.content : 'table')),
  ).toEqual(['a', 'table', 'b'])
  expect(splitHtmlTables('a <tables>')).toEqual([{ type: 'markdown', content: 'a <tables>' }])
  expect(
    rowsOf('<tr><th>a</th><th>b</th></tr><tr><th>c</th><td>d</td></tr><tr></tr>').map(
      ({ isHeader }) => isHeader,
    ),
  ).toEqual([true, false])
})

test('an HTML table in a code sample is not rendered as a table', () => {
  const code = 'Use `<table>`:\n```html\n<table><tr><td>1</td></tr></table>\n```\n'
  const parts = splitHtmlTables(`${code}<table><tr><td>\`<table>\`</td></tr></table>`)
  expect(parts[0]).toEqual({ type: 'markdown', content: code })
  expect(parts).toHaveLength(2)
  expect(splitHtmlTables(code)).toEqual([{ type: 'markdown', content: code }])
})

test('cells are placed around cells that span rows, and spans are limited', () => {
  const rows = rowsOf('<tr><td rowspan="9">A</td><td>B</td></tr><tr><td>C</td></tr>')
  const { placed, colCount } = layoutTable(rows)
  expect(placed.map(({ plainText, row, col, rowSpan }) => [plainText, row, col, rowSpan])).toEqual([
    ['A', 0, 0, 2],
    ['B', 0, 1, 1],
    ['C', 1, 1, 1],
  ])
  expect(colCount).toBe(2)
  expect(layoutTable(rowsOf('<tr><td colspan=100000000 rowspan="0">A</td></tr>')).colCount).toBe(100)
})

test('the width of a column is estimated from its longest line', () => {
  const widths = [
    '',
    'hello',
    '<b style="background:red">hello</b>',
    'x'.repeat(30),
    `${'x'.repeat(9)}<br>xx`,
  ]
  expect(widths.map((markup) => estimateCellWidth(makeRichCell(markup)))).toEqual([40, 56, 68, 220, 88])
  const merged = rowsOf('<tr><td colspan="2">a long heading</td></tr><tr><td>a</td><td>hello</td></tr>')
  expect(columnWidths(layoutTable(merged))).toEqual([40, 56])
})

test('a long table is never split through a cell that spans rows', () => {
  const row = (rowSpan = 1): TableRow => ({ isHeader: false, cells: [makeRichCell('x', rowSpan)] })
  const parts = cutRows([row(), row(3), row(), row(), row(), row()], 2)
  expect(parts.map(({ length }) => length)).toEqual([4, 2])
})

/** The same table as parsed by markdown-it. */
const parsed = (table: MarkdownNode): TableRow[] =>
  table.children.flatMap((section) =>
    section.children.map(({ children }) => ({
      isHeader: section.type === 'thead',
      cells: children.map((cell) => makeRichCell(cellMarkup(cell.children))),
    })),
  )
const read = (text: string) => readPipeTable(text, new Map(), (markdown) => cellMarkup(parseInline(markdown)))

test.each([
  ['plain cells', '| a | b |\n| --- | ---: |\n| 1 | 2.5 |\n| x  y | 3... |\n'],
  ['marks, links and code', '| **a** | `b < c` |\n|:-:|--|\n| [x](https://a.b) *i* | "q" -- (c) |'],
  ['bars inside, cells missing and too many', '| a \\| b | c |\n| - | - |\n| 1 |\n| 1 | 2 | 3 |\n|  | 2 |'],
])('readPipeTable reads a Markdown table like markdown-it: %s', (_, text) =>
  expect(read(text)).toEqual(parsed(parseMarkdown(text)[0])),
)

test('asterisks, ampersands and tags in the code of a cell stay unchanged', () =>
  expect(read('| `f(**a)` & `List<b>` |\n| - |')?.[0].cells[0].runs).toEqual([{ text: 'f(**a) & List<b>' }]))

test.each(['a\n| - |', '| a | b |\n| - |\n', '| a |\n| - |\nafter', '| a |'])(
  'readPipeTable returns undefined for text that is not a complete table: %j',
  (text) => expect(read(text)).toBeUndefined(),
)

test('a table with 2000 huge spanning cells is laid out within a second', () => {
  const cell = '<td rowspan="99999" colspan="99999">a</td>'
  const rows = rowsOf(`<tr>${cell}${cell}</tr>`.repeat(1000))
  const start = performance.now()
  expect(layoutTable(rows).colCount).toBeLessThan(1000)
  expect(performance.now() - start).toBeLessThan(1000)
})
