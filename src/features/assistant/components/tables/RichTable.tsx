import { memo, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Gradient } from '@/design-system/feedback/Gradient'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { RichCell, TableRow } from './richCell'

const MIN_WIDTH = 40
const MAX_WIDTH = 220
const CHARACTER_WIDTH = 8

/** Columns are as wide as their longest line probably is, so that no text has to be measured first. */
const estimateCellWidth = ({ plainText }: RichCell) => {
  const longest = Math.max(...plainText.split('\n').map((line) => line.length))
  return Math.min(MAX_WIDTH, Math.max(MIN_WIDTH, longest * CHARACTER_WIDTH + 2 * Spacing.XS))
}

const columnWidths = (rows: TableRow[]) => {
  const widths: number[] = []
  for (const { cells } of rows) {
    cells.forEach((cell, column) => {
      widths[column] = Math.max(widths[column] ?? MIN_WIDTH, estimateCellWidth(cell))
    })
  }
  return widths
}

const FADE = ['rgba(255, 255, 255, 0)', Colors.background]

/** A table that scrolls sideways, with a fade where further columns lie. */
export const RichTable = memo(function RichTable({ rows }: { rows: TableRow[] }) {
  const widths = columnWidths(rows)
  const total = widths.reduce((sum, width) => sum + width, 0)
  const [room, setRoom] = useState(0)
  const [isAtEnd, setIsAtEnd] = useState(false)
  return (
    <View style={styles.frame}>
      <ScrollView
        horizontal
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => setIsAtEnd(nativeEvent.contentOffset.x + room >= total - 1)}
      >
        <View>
          {rows.map(({ isHeader, cells }, index) => (
            <View key={index} style={[styles.row, isHeader && styles.header]}>
              {cells.map(({ runs }, column) => (
                <View key={column} style={[styles.cell, { width: widths[column] }]}>
                  <BaseText fontStyle={isHeader ? 'bold' : 'regular'}>
                    {runs.map(({ text, bold, italic, color, backgroundColor }, place) => (
                      <BaseText
                        key={place}
                        fontStyle={bold || isHeader ? 'bold' : 'regular'}
                        textColor={color}
                        style={[italic && styles.italic, backgroundColor ? { backgroundColor } : undefined]}
                      >
                        {text}
                      </BaseText>
                    ))}
                  </BaseText>
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      {total > room + 1 && !isAtEnd ? (
        <View style={styles.fade}>
          <Gradient colors={FADE} />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create((theme) => ({
  frame: { marginVertical: Spacing.XS },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.grey_05 },
  header: { backgroundColor: theme.grey_15 },
  cell: { padding: Spacing.XS },
  italic: { fontStyle: 'italic' },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 48, pointerEvents: 'none' },
}))
