import { memo, useMemo, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Gradient } from '@/design-system/feedback/Gradient'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'
import { columnWidths, layoutTable, sum } from './layoutTable'
import type { TableRow } from './richCell'
import { TableGrid } from './TableGrid'

const FADE =
  device.platform === 'ios'
    ? { width: 32, colors: ['rgba(255,255,255,0)', 'rgba(255,255,255,0.85)'] }
    : { width: 48, colors: ['transparent', Colors.background] }

/** A table that scrolls sideways, with a fade at the right edge while more columns follow. */
export const RichTable = memo(function RichTable({ rows }: { rows: TableRow[] }) {
  const widths = useMemo(() => columnWidths(layoutTable(rows)), [rows])
  const total = sum(widths)
  const [room, setRoom] = useState(0)
  const [hasMore, setHasMore] = useState(false)

  return (
    <View style={styles.frame}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        style={styles.bar}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          const { width } = nativeEvent.layout
          setRoom(width)
          setHasMore(total > width + 1)
        }}
        onContentSizeChange={(width) => setHasMore(width > room + 1)}
        onScroll={({ nativeEvent }) => setHasMore(nativeEvent.contentOffset.x + room < total - 1)}
      >
        <TableGrid rows={rows} widths={widths} />
      </ScrollView>
      {hasMore ? (
        <View style={[styles.fade, { width: FADE.width }]}>
          <Gradient colors={FADE.colors} />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { marginVertical: Spacing.XS },
  bar: inBrowser({ scrollbarWidth: 'thin' }),
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
})
