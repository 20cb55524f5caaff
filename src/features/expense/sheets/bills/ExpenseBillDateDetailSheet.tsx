import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { type Day, toDay } from '@/design-system/inputs/monthDays'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { dayjs } from '@/i18n/dayjs'
import { runAfterInteractions } from '@/platform/interactions'
import { type DayRange, tapDay } from '../../services/dayRange'
import { ChoiceSheet } from '../filter/ChoiceSheet'
import { heightOfMonth, PeriodMonth } from './PeriodMonth'

const MONTHS = 50

type Close = (start: Day | null, end?: Day) => void
type Props = {
  initialStartDate: Day | null
  initialEndDate: Day | null
  onApply: Close
  onClose: Close
}

const keyOf = String

/** Filters the bills by date. */
export function ExpenseBillDateDetailSheet(props: Props) {
  const { initialStartDate, initialEndDate, onApply, onClose } = props
  const [range, setRange] = useState<DayRange>({
    start: initialStartDate ?? undefined,
    end: initialEndDate ?? undefined,
  })
  const [today] = useState(() => toDay())
  const [months] = useState(() => {
    const first = dayjs(today).startOf('month')
    return Array.from({ length: MONTHS }, (_, i) => toDay(first.subtract(MONTHS - 1 - i, 'month')))
  })
  const [shownAtFirst] = useState(() =>
    Math.max(
      months.findLastIndex((month) => month <= (initialStartDate ?? today)),
      0,
    ),
  )
  const tap = useCallback((day: Day) => {
    runAfterInteractions(() => setRange((held) => tapDay(held, day)))
  }, [])
  const renderMonth = useCallback(
    ({ item }: RowInfo<Day>) => <PeriodMonth month={item} range={range} today={today} onTap={tap} />,
    [range, today, tap],
  )
  const leave = (by: Close) => () => by(range.start ?? null, range.end)
  return (
    <ChoiceSheet
      txTitle="expense.billDate"
      hasChoice={Boolean(range.start)}
      onReset={() => setRange({})}
      onApply={leave(onApply)}
      onClose={leave(onClose)}
    >
      <View style={styles.weekdays}>
        {dayjs.weekdaysMin().map((weekday) => (
          <BaseText key={weekday} style={styles.weekday}>
            {weekday}
          </BaseText>
        ))}
      </View>
      <View style={styles.months}>
        <FlatList<Day>
          data={months}
          renderItem={renderMonth}
          keyExtractor={keyOf}
          getFixedItemSize={heightOfMonth}
          estimatedItemSize={264}
          initialScrollIndex={shownAtFirst}
          separatorSize="none"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        />
      </View>
    </ChoiceSheet>
  )
}

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', paddingHorizontal: Spacing.L, paddingVertical: Spacing.XS },
  weekday: { flex: 1, textAlign: 'center', color: AppTheme.character_secondary_2 },
  months: { height: deviceHeight * 0.55 },
})
