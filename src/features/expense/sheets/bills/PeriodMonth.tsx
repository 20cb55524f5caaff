import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { monthName } from '@/design-system/inputs/MonthCalendar'
import { type Day, weeksOfMonth } from '@/design-system/inputs/monthDays'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { dayjs } from '@/i18n/dayjs'
import type { DayRange } from '../../services/dayRange'

const TITLE = 44
const WEEK = 44

export const heightOfMonth = (month: Day) => TITLE + weeksOfMonth(month).length * WEEK

type Props = { month: Day; range: DayRange; today: Day; onTap: (day: Day) => void }

/** One month of the date range picker. Future days are disabled. */
export const PeriodMonth = memo(function PeriodMonth({ month, range, today, onTap }: Props) {
  const { primary, primary_3 } = useTheme()
  const { start, end = start } = range
  return (
    <View style={styles.month}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" style={styles.title}>
        {monthName(month)}
      </BaseText>
      {weeksOfMonth(month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => {
            if (!day) return <View key={weekday} style={styles.cell} />
            const isEdge = day === start || day === end
            const isChosen = isEdge || Boolean(start && end && day > start && day < end)
            const isClosed = day > today
            return (
              <Touchable
                key={weekday}
                disabled={isClosed}
                delayPressIn={0}
                accessibilityLabel={dayjs(day).format('LL')}
                accessibilityState={{ selected: isChosen }}
                aria-pressed={isChosen}
                style={styles.cell}
                onPress={() => onTap(day)}
              >
                <View
                  style={[
                    styles.mark,
                    isChosen && { backgroundColor: isEdge ? primary : primary_3 },
                    day === start && styles.first,
                    day === end && styles.last,
                  ]}
                >
                  <BaseText
                    variant="subtitle2"
                    style={[
                      day === today && { color: primary },
                      isClosed && styles.closed,
                      isChosen && styles.chosen,
                    ]}
                  >
                    {String(Number(day.slice(-2)))}
                  </BaseText>
                </View>
              </Touchable>
            )
          })}
        </View>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  month: { paddingHorizontal: Spacing.L },
  title: { height: TITLE, lineHeight: TITLE, textAlign: 'center' },
  week: { flexDirection: 'row', height: WEEK },
  cell: { flex: 1, justifyContent: 'center' },
  mark: { height: 34, alignItems: 'center', justifyContent: 'center' },
  first: { borderTopLeftRadius: 17, borderBottomLeftRadius: 17 },
  last: { borderTopRightRadius: 17, borderBottomRightRadius: 17 },
  closed: { color: AppTheme.character_secondary_1 },
  chosen: { color: AppTheme.character_white },
})
