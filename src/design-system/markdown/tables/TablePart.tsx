import type { CSSProperties } from 'react'
import { View } from 'react-native'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { CellContent } from './CellContent'
import { CELL_PADDING, layoutTable, type PlacedCell, sum } from './layoutTable'
import type { RichCell } from './richCell'
import type { TablePart as TablePartType } from './tablePartTypes'

/**
 * An HTML table, because rendering thousands of cells as `View`s takes seconds. The browser lays out only the
 * parts in view and supports `rowSpan` and `colSpan` itself.
 */
export const TablePart: TablePartType = ({ rows, widths, height }) => {
  const lines: PlacedCell[][] = rows.map(() => [])
  for (const cell of layoutTable(rows).placed) lines[cell.row].push(cell)
  const width = sum(widths)
  const whenInSight: CSSProperties | undefined =
    height === undefined
      ? undefined
      : { contentVisibility: 'auto', containIntrinsicHeight: `auto ${height}px` }
  return (
    <View style={styles.text}>
      {/* `auto` in `containIntrinsicHeight`: the browser remembers the real height of a rendered part. */}
      <div style={{ width, ...whenInSight }}>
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
    </View>
  )
}

function Row({ line, isHeader }: { line: PlacedCell[]; isHeader: boolean }) {
  const Cell = isHeader ? 'th' : 'td'
  const fill = isHeader ? Colors.grey_15 : undefined
  return (
    <tr style={{ ...rowStyle, backgroundColor: fill }}>
      {line.map((cell) => (
        <Cell
          key={cell.col}
          colSpan={cell.colSpan > 1 ? cell.colSpan : undefined}
          rowSpan={cell.rowSpan > 1 ? cell.rowSpan : undefined}
          style={cell.rowSpan > 1 ? { verticalAlign: 'middle', backgroundColor: fill } : undefined}
        >
          {isHeader || !isPlain(cell) ? <CellContent cell={cell} isHeader={isHeader} /> : cell.plainText}
        </Cell>
      ))}
    </tr>
  )
}

/** Most cells hold a few words without styles of their own, so they need no text component. */
const isPlain = ({ runs }: RichCell) => runs.length < 2 && Object.keys(runs[0] ?? {}).length < 2

const { fontSize, lineHeight, fontFamily } = variantStyle.body2

const tableStyle: CSSProperties = { tableLayout: 'fixed', borderCollapse: 'collapse' }
const rowStyle: CSSProperties = {
  borderBottom: `1px solid ${Colors.grey_05}`,
  textAlign: 'left',
  verticalAlign: 'top',
}

const styles = StyleSheet.create({
  text: inBrowser({
    color: Colors.black_03,
    fontSize,
    fontFamily,
    lineHeight: `${lineHeight}px`,
    whiteSpace: 'pre-wrap',
    overflowWrap: 'break-word',
  }),
})
