import { memo, useLayoutEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'

export const ROW = 40
/** Rows above and below the chosen one. */
const AROUND = 2

export type TimeWheelProps = {
  /** The wheel shows the numbers from 0 to `count - 1`. */
  count: number
  value: number
  onChange: (value: number) => void
  accessibilityLabel: string
  testID?: string
}

/** A scrolling column of numbers. The number in the middle is the value. */
export function TimeWheel({ count, value, onChange, accessibilityLabel, testID }: TimeWheelProps) {
  const list = useRef<ScrollView>(null)
  const start = useRef({ x: 0, y: value * ROW }).current
  const rollTo = (row: number, animated = true) =>
    list.current?.scrollTo({ y: Math.min(count - 1, Math.max(0, row)) * ROW, animated })
  const step = (by: number) => rollTo(value + by)
  const press = useRef((row: number) => rollTo(row)).current

  // react-native-web ignores `contentOffset`.
  useLayoutEffect(() => list.current?.scrollTo({ y: start.y, animated: false }), [start])

  const keys = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = { ArrowUp: -1, ArrowDown: 1 }[event.key]
      if (!by) return
      event.preventDefault()
      step(by)
    },
  }
  return (
    <View
      {...keys}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={value}
      // Without a text, VoiceOver speaks a percentage. With one, TalkBack speaks the number twice.
      aria-valuetext={device.platform === 'ios' ? String(value) : undefined}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      testID={testID}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        pagingEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        contentOffset={start}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => {
          const row = Math.min(count - 1, Math.max(0, Math.round(nativeEvent.contentOffset.y / ROW)))
          if (row !== value) onChange(row)
        }}
      >
        {Array.from({ length: count + 2 * AROUND }, (_, index) => {
          const row = index - AROUND
          const isNumber = row >= 0 && row < count
          return isNumber ? (
            <Row key={row} row={row} isChosen={row === value} onPress={press} />
          ) : (
            <View key={row} style={styles.row} />
          )
        })}
      </ScrollView>
    </View>
  )
}

type RowProps = { row: number; isChosen: boolean; onPress: (row: number) => void }

const Row = memo(({ row, isChosen, onPress }: RowProps) => (
  <Touchable
    focusable={false}
    accessible={false}
    accessibilityRole="none"
    style={styles.row}
    onPress={() => onPress(row)}
  >
    <BaseText
      variant="h3"
      fontStyle={isChosen ? 'semi-bold' : 'regular'}
      textColor={isChosen ? Colors.black_03 : Colors.grey_08}
    >
      {String(row).padStart(2, '0')}
    </BaseText>
  </Touchable>
))

const styles = StyleSheet.create({
  wheel: { width: 72, height: (2 * AROUND + 1) * ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
})
