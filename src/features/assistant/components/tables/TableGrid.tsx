import { type CSSProperties, memo, startTransition, useEffect, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { CellContent } from './CellContent'
import { cutRows } from './cutRows'
import { CELL_PADDING, layoutTable, type PlacedCell, sum } from './layoutTable'
import type { RichCell, TableRow } from './richCell'
import type { TableGridProps, TableGrid as TableGridType } from './tableGridTypes'

const PART_LENGTH = 20
/** Higher than any phone. */
const FIRST_PARTS = 2

/**
 * Tables of the page itself. One may have thousands of cells: as views they would take seconds. The browser lays out
 * only the parts in sight, and lets cells reach over rows and columns by itself.
 */
export const TableGrid: TableGridType = ({ rows, widths }) => {
  const [isWhole, setIsWhole] = useState(false)
  // What nobody can see yet is drawn a little later, and between what else there is to do.
  useEffect(() => startTransition(() => setIsWhole(true)), [])
  const parts = cutRows(rows, PART_LENGTH)
  const later = isWhole ? [] : parts.splice(FIRST_PARTS)
  return (
    <View style={styles.text}>
      {parts.map((part, index) => (
        <TablePart key={index} rows={part} widths={widths} />
      ))}
      {later.length ? <div style={{ height: sum(later.map(heightOf)) }} /> : null}
    </View>
  )
}

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, index) => value === other[index])

/** While a table grows, what has arrived of it stays as it was drawn. */
const TablePart = memo(
  function TablePart({ rows, widths }: TableGridProps) {
    const lines: PlacedCell[][] = rows.map(() => [])
    for (const cell of layoutTable(rows).placed) lines[cell.row].push(cell)
    const width = sum(widths)
    return (
      <div
        style={{
          width,
          contentVisibility: 'auto',
          containIntrinsicHeight: `auto ${heightOf(rows)}px`,
        }}
      >
        <table cellPadding={CELL_PADDING} style={{ ...tableStyle, width }}>
          <colgroup>
            {widths.map((columnWidth, column) => (
              <col key={column} style={{ width: columnWidth }} />
            ))}
          </colgroup>
          <tbody>
            {lines.map((line, row) => (
              <Row key={row} line={line} isHeader={rows[row].isHeader} />
            ))}
          </tbody>
        </table>
      </div>
    )
  },
  (before, now) => isSame(before.rows, now.rows) && isSame(before.widths, now.widths),
)

function Row({ line, isHeader }: { line: PlacedCell[]; isHeader: boolean }) {
  const { grey_15 } = useTheme()
  const Cell = isHeader ? 'th' : 'td'
  return (
    <tr style={isHeader ? { ...rowStyle, backgroundColor: grey_15 } : rowStyle}>
      {line.map((cell) => (
        <Cell
          key={cell.col}
          colSpan={cell.colSpan > 1 ? cell.colSpan : undefined}
          rowSpan={cell.rowSpan > 1 ? cell.rowSpan : undefined}
          style={cell.rowSpan > 1 ? spanningStyle : undefined}
        >
          {isHeader || !isPlain(cell) ? <CellContent cell={cell} isHeader={isHeader} /> : cell.plainText}
        </Cell>
      ))}
    </tr>
  )
}

/** Most cells hold a few plain words, which take the look of the table. */
const isPlain = ({ runs }: RichCell) => runs.length < 2 && Object.keys(runs[0] ?? {}).length < 2

const { fontSize, lineHeight, fontFamily } = variantStyle.body2

/** About as high as the rows will be; the browser remembers the true height of what it has shown. */
const LETTERS_IN_LINE = 32
const heightOf = (rows: TableRow[]) =>
  sum(
    rows.map(({ cells }) => {
      const longest = Math.max(...cells.map(({ plainText }) => plainText.length))
      return Math.max(1, Math.ceil(longest / LETTERS_IN_LINE)) * lineHeight + 2 * CELL_PADDING + 1
    }),
  )

const tableStyle: CSSProperties = { tableLayout: 'fixed', borderCollapse: 'collapse' }
const rowStyle: CSSProperties = {
  borderBottom: `1px solid ${Colors.grey_05}`,
  textAlign: 'left',
  verticalAlign: 'top',
}
const spanningStyle: CSSProperties = { verticalAlign: 'middle' }

const styles = StyleSheet.create({
  text: {
    _web: {
      color: Colors.black_03,
      fontSize,
      fontFamily,
      lineHeight: `${lineHeight}px`,
      whiteSpace: 'pre-wrap',
      overflowWrap: 'break-word',
    },
  },
})
