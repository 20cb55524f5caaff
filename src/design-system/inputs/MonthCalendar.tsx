import { useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, FontFamily, FontSize, Radius } from '@/design-system/theme/tokens'
import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { type Day, isWithin, toDay, weeksOfMonth } from './monthDays'

export type MonthCalendarProps = {
  /** The selected day. */
  value?: Day
  /** A day of the month shown at first; today's month when not given. */
  firstShown?: Day
  minDate?: Day
  maxDate?: Day
  /** Returns the heading for the month of the given day. */
  titleOf?: (shown: Day) => string
  /** White with a border, in place of a plain grey block. */
  isFramed?: boolean
  onPick: (day: Day) => void
}

export const monthName = (shown: Day) => {
  const date = dayjs(shown)
  const format = date.locale().startsWith('zh') ? 'YYYY年M月' : 'MMMM YYYY'
  return capitalizeFirstLetter(date.format(format))
}

/** One month to pick a day from, in the app's language. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { primary } = useTheme()
  const { value, minDate, maxDate, titleOf = monthName, isFramed = false, onPick } = props
  useLanguage()
  const [shown, setShown] = useState(() => props.firstShown || toDay())
  const today = toDay()

  const arrow = (months: -1 | 1) => {
    const target = toDay(dayjs(shown).add(months, 'month'))
    return (
      <Touchable
        accessibilityLabel={monthName(target)}
        style={[styles.arrow, months < 0 && styles.back]}
        onPress={() => setShown(target)}
      >
        <ChevronRight width={7} height={12} color={Colors.black_01} />
      </Touchable>
    )
  }
  return (
    <View style={[styles.calendar, isFramed ? styles.framed : styles.plain]}>
      <View style={styles.row}>
        {arrow(-1)}
        <BaseText
          variant="subtitle1"
          fontStyle={isFramed ? 'semi-bold' : 'medium'}
          aria-live="polite"
          style={styles.title}
        >
          {titleOf(shown)}
        </BaseText>
        {arrow(1)}
      </View>
      <View style={styles.row}>
        {dayjs.weekdaysMin().map((weekday) => (
          <BaseText key={weekday} style={styles.weekday}>
            {weekday}
          </BaseText>
        ))}
      </View>
      {weeksOfMonth(shown).map((week, index) => (
        <View key={index} style={styles.row}>
          {week.map((day, weekday) => {
            if (!day) return <View key={weekday} style={styles.cell} />
            const isOpen = isWithin(day, minDate, maxDate)
            const isChosen = day === value
            return (
              <Touchable
                key={weekday}
                disabled={!isOpen}
                delayPressIn={0}
                accessibilityLabel={dayjs(day).format('LL')}
                aria-pressed={isChosen}
                accessibilityState={{ selected: isChosen }}
                style={styles.cell}
                onPress={() => onPick(day)}
              >
                <View style={[styles.disc, isChosen && { backgroundColor: primary }]}>
                  <BaseText
                    style={[
                      styles.day,
                      day === today && { color: primary },
                      !isOpen && styles.closed,
                      isChosen && styles.chosenDay,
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
}

const DISC = 34

const styles = StyleSheet.create({
  calendar: { paddingBottom: 8, paddingHorizontal: 4, overflow: 'hidden' },
  framed: {
    backgroundColor: Colors.white_01,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: 12,
  },
  plain: { backgroundColor: Colors.white_02, borderRadius: Radius.S },
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  back: { transform: [{ rotate: '180deg' }] },
  title: { flex: 1, textAlign: 'center', color: AppTheme.character_primary },
  weekday: {
    flex: 1,
    paddingVertical: 6,
    textAlign: 'center',
    color: Colors.grey_05,
    fontFamily: FontFamily.medium,
    fontSize: FontSize.MS,
  },
  cell: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, alignItems: 'center', justifyContent: 'center' },
  day: { fontFamily: FontFamily.regular, fontSize: FontSize.MS, lineHeight: 20, color: Colors.black_03 },
  closed: { color: Colors.grey_09 },
  chosenDay: { color: Colors.white_01 },
})
