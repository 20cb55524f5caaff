import { memo, useMemo, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Gradient } from '@/design-system/feedback/Gradient'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'
import { CellContent } from './CellContent'
import { CELL_PADDING, columnWidths, layoutTable, type PlacedCell, sum } from './layoutTable'
import type { TableRow } from './richCell'

const FADE =
  device.platform === 'ios'
    ? { width: 32, colors: ['rgba(255,255,255,0)', 'rgba(255,255,255,0.85)'] }
    : { width: 48, colors: ['transparent', Colors.background] }

type Slot = { width: number; cell?: PlacedCell }

/** What each row holds from left to right; cells over several rows leave empty slots, and are laid over these. */
function useGrid(rows: TableRow[]) {
  return useMemo(() => {
    const layout = layoutTable(rows)
    const widths = columnWidths(layout)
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
    return { widths, spanning, slots }
  }, [rows])
}

/** A table that scrolls sideways, with a fade where further columns lie. */
export const RichTable = memo(function RichTable({ rows }: { rows: TableRow[] }) {
  const { widths, spanning, slots } = useGrid(rows)
  const [heights, setHeights] = useState<Record<number, number>>({})
  const [room, setRoom] = useState(0)
  const [hasMore, setHasMore] = useState(false)
  const total = sum(widths)
  const rowHeights = rows.map((_, row) => heights[row] ?? 0)

  const measureRow = (row: number, height: number) => {
    if (heights[row] !== height) setHeights((known) => ({ ...known, [row]: height }))
  }
  return (
    <View style={styles.frame}>
      <ScrollView
        horizontal
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          const { width } = nativeEvent.layout
          setRoom(width)
          setHasMore(total > width + 1)
        }}
        onContentSizeChange={(width) => setHasMore(width > room + 1)}
        onScroll={({ nativeEvent }) => setHasMore(nativeEvent.contentOffset.x + room < total - 1)}
      >
        <View style={{ width: total }}>
          {slots.map((line, row) => (
            <View
              key={row}
              style={[styles.row, rows[row].isHeader && styles.header]}
              // Only cells over several rows need to know.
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
                  <CellContent cell={cell} isHeader={rows[cell.row].isHeader} />
                </View>
              ))
            : null}
        </View>
      </ScrollView>
      {hasMore ? (
        <View style={[styles.fade, { width: FADE.width }]}>
          <Gradient colors={FADE.colors} />
        </View>
      ) : null}
    </View>
  )
})

const rule = { borderBottomWidth: 1, borderBottomColor: Colors.grey_05 }

const styles = StyleSheet.create((theme) => ({
  frame: { marginVertical: Spacing.XS },
  row: { flexDirection: 'row', ...rule },
  cell: { padding: CELL_PADDING },
  spanning: { position: 'absolute', justifyContent: 'center', backgroundColor: Colors.background, ...rule },
  header: { backgroundColor: theme.grey_15 },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
}))
