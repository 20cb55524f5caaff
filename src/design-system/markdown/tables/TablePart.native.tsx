import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { CellContent } from './CellContent'
import { CELL_PADDING, layoutTable, type PlacedCell, sum } from './layoutTable'
import type { TablePartProps, TablePart as TablePartType } from './tablePartTypes'

type Slot = { width: number; cell?: PlacedCell }

/**
 * The slots of each row from left to right. Cells that span several rows leave empty slots and are positioned
 * over them.
 */
function useSlots({ rows, widths }: TablePartProps) {
  return useMemo(() => {
    const layout = layoutTable(rows)
    const spanning = layout.placed.filter(({ rowSpan }) => rowSpan > 1)
    const slots: Slot[][] = rows.map(() => [])
    const cells = new Map(
      layout.placed.filter(({ rowSpan }) => rowSpan === 1).map((cell) => [`${cell.row}/${cell.col}`, cell]),
    )
    const covered = new Set(
      spanning.flatMap((cell) =>
        Array.from({ length: cell.rowSpan * cell.colSpan }, (_, index) => {
          const row = cell.row + Math.floor(index / cell.colSpan)
          return `${row}/${cell.col + (index % cell.colSpan)}`
        }),
      ),
    )
    slots.forEach((line, row) => {
      for (let col = 0; col < layout.colCount; ) {
        const place = `${row}/${col}`
        const cell = covered.has(place) ? undefined : cells.get(place)
        const span = cell?.colSpan ?? 1
        line.push({ cell, width: sum(widths.slice(col, col + span)) })
        col += span
      }
    })
    return { spanning, slots }
  }, [rows, widths])
}

export const TablePart: TablePartType = (props) => {
  const { rows, widths } = props
  const { spanning, slots } = useSlots(props)
  const [heights, setHeights] = useState<Record<number, number>>({})
  const [leastHeights, setLeastHeights] = useState<Record<number, number>>({})
  const rowHeights = rows.map((_, row) => heights[row] ?? 0)

  const measureRow = (row: number, height: number) => {
    if (heights[row] !== height) setHeights((known) => ({ ...known, [row]: height }))
  }
  /** A text that is higher than the rows of its cell would lie over the cells around it, so the last row grows. */
  const makeRoom = ({ row, rowSpan }: PlacedCell, textHeight: number) => {
    const last = row + rowSpan - 1
    const missing = textHeight + 2 * CELL_PADDING + 1 - sum(rowHeights.slice(row, last + 1))
    if (missing < 1) return
    const least = rowHeights[last] + missing
    setLeastHeights((known) => ({ ...known, [last]: Math.max(known[last] ?? 0, least) }))
  }
  return (
    <View style={{ width: sum(widths) }}>
      {slots.map((line, row) => (
        <View
          key={row}
          style={[styles.row, rows[row].isHeader && styles.header, { minHeight: leastHeights[row] }]}
          // Row heights are needed only to position cells that span several rows.
          onLayout={
            spanning.length ? ({ nativeEvent }) => measureRow(row, nativeEvent.layout.height) : undefined
          }
        >
          {line.map(({ width, cell }, index) => (
            <View key={index} style={[styles.cell, { width }]}>
              {cell ? <CellContent cell={cell} isHeader={rows[row].isHeader} /> : null}
            </View>
          ))}
        </View>
      ))}
      {rowHeights.every(Boolean)
        ? spanning.map((cell) => (
            <View
              key={`${cell.row}/${cell.col}`}
              style={[
                styles.cell,
                styles.spanning,
                rows[cell.row].isHeader && styles.header,
                {
                  top: sum(rowHeights.slice(0, cell.row)),
                  height: sum(rowHeights.slice(cell.row, cell.row + cell.rowSpan)),
                  left: sum(widths.slice(0, cell.col)),
                  width: sum(widths.slice(cell.col, cell.col + cell.colSpan)),
                },
              ]}
            >
              <View onLayout={({ nativeEvent }) => makeRoom(cell, nativeEvent.layout.height)}>
                <CellContent cell={cell} isHeader={rows[cell.row].isHeader} />
              </View>
            </View>
          ))
        : null}
    </View>
  )
}

const rule = { borderBottomWidth: 1, borderBottomColor: Colors.grey_05 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', ...rule },
  cell: { padding: CELL_PADDING },
  spanning: { position: 'absolute', justifyContent: 'center', backgroundColor: Colors.background, ...rule },
  header: { backgroundColor: Colors.grey_15 },
})
