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
  ['line breaks in a row are one', 'a <br/> <BR> b', [{ text: 'a\nb' }]],
  ['a written tag is text', '&lt;b&gt; x &amp;lt;', [{ text: '<b> x &lt;' }]],
  [
    'bold in both spellings',
    '<b>a</b> b **c**',
    [{ text: 'a', bold: true }, { text: ' b ' }, { text: 'c', bold: true }],
  ],
  [
    'what is never closed goes on',
    'a **b<i>c</b>',
    [{ text: 'a ' }, { text: 'b', bold: true }, { text: 'c', bold: true, italic: true }],
  ],
  [
    'only plain colours',
    '<span style="color: red; background: url(x)">a</span>',
    [{ text: 'a', color: 'red' }],
  ],
  ['typographic quotes', '<span style=“font-weight:700”>a</span>', [{ text: 'a', bold: true }]],
  ['other tags leave their text', '<p>a <a href="x">b</a></p>', [{ text: 'a b' }]],
])('%s', (_, markup, runs) => expect(makeRichCell(markup).runs).toEqual(runs))

test('tables are cut out, and one still arriving hides the rest', () => {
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

test('a table in code shows as written', () => {
  const code = 'Use `<table>`:\n```html\n<table><tr><td>1</td></tr></table>\n```\n'
  const parts = splitHtmlTables(`${code}<table><tr><td>\`<table>\`</td></tr></table>`)
  expect(parts[0]).toEqual({ type: 'markdown', content: code })
  expect(parts).toHaveLength(2)
  expect(splitHtmlTables(code)).toEqual([{ type: 'markdown', content: code }])
})

test('cells find their place around those that reach down, and no span is endless', () => {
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

test('a column is as wide as its longest line probably is', () => {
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

test('a long table is never cut through a cell', () => {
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
])('a table of Markdown is read as its parser does: %s', (_, text) =>
  expect(read(text)).toEqual(parsed(parseMarkdown(text)[0])),
)

test('code in a cell keeps its signs', () =>
  expect(read('| `f(**a)` & `List<b>` |\n| - |')?.[0].cells[0].runs).toEqual([{ text: 'f(**a) & List<b>' }]))

test.each(['a\n| - |', '| a | b |\n| - |\n', '| a |\n| - |\nafter', '| a |'])(
  '%j is left to the parser',
  (text) => expect(read(text)).toBeUndefined(),
)

test('a table whose cells reach everywhere is laid out at once', () => {
  const cell = '<td rowspan="99999" colspan="99999">a</td>'
  const rows = rowsOf(`<tr>${cell}${cell}</tr>`.repeat(1000))
  const start = performance.now()
  expect(layoutTable(rows).colCount).toBeLessThan(1000)
  expect(performance.now() - start).toBeLessThan(1000)
})
