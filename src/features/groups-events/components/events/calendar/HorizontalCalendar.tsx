import { memo, useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react'
import { type ScrollViewProps, View } from 'react-native'
import { SidewaysScrollView } from '@/design-system/layout/SidewaysScrollView'
import { FlatList, type ListRef } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'
import { dayjs } from '@/i18n/dayjs'
import { convertI18nToMoment } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import {
  createDayStrip,
  type Day,
  type DayStrip,
  monthOfMost,
  stripDaysOf,
} from '../../../model/createDayStrip'
import { CalendarDateComponent } from './CalendarDateComponent'

type Props = {
  selectedDate: Day
  /** Format YYYY-MM-DD. Decides which days there are and what their titles are, such as "Today". */
  today: string
  onSelectDate: (date: Day) => void
}

const GAP = responsiveWidth(Spacing.XXL)
const CELL_WIDTH = FontSize.XXXL + GAP

const WHOLE_CELLS = { itemVisiblePercentThreshold: 100 }
const keyOf = (day: Day) => day.format('YYYY-MM-DD')
const widthOfCell = () => CELL_WIDTH
const renderScrollView = (props: ScrollViewProps) => <SidewaysScrollView {...props} />

/** Titles by distance from today, in days. */
const NAMED_DAYS = new Map<number, TextKey>([
  [-1, 'general.yesterday'],
  [0, 'general.today'],
  [1, 'general.tomorrow'],
])

type StripPart = { strip: DayStrip }

function MonthTitle({ strip }: StripPart) {
  const month = useSyncExternalStore(strip.subscribe, () => strip.getState().month)
  const name = dayjs().locale(convertI18nToMoment(useLanguage())).date(1).month(month).format('MMMM')
  return (
    <BaseText variant="subtitle1" fontStyle="semi-bold" style={styles.month}>
      {capitalizeFirstLetter(name)}
    </BaseText>
  )
}

function DayTitle({ strip, today }: StripPart & Pick<Props, 'today'>) {
  const { primary } = useTheme()
  const date = useSyncExternalStore(strip.subscribe, () => strip.getState().date)
  const day = date.locale(convertI18nToMoment(useLanguage()))
  const distance = date.startOf('day').diff(today, 'day')
  const name = NAMED_DAYS.get(distance)
  return (
    <View style={styles.day}>
      <BaseText
        variant="subtitle1"
        fontStyle="medium"
        textColor={distance === 0 ? primary : undefined}
        testID="calendar-day-title"
      >
        {name ? translate(name) : day.format(DATE_TIME_LOCALE_FORMAT.common)}
      </BaseText>
    </View>
  )
}

function DayCell({ strip, date, onDatePress }: StripPart & { date: Day; onDatePress: (date: Day) => void }) {
  const isSelected = useSyncExternalStore(strip.subscribe, () => strip.getState().date.isSame(date, 'day'))
  return (
    <View style={styles.cell}>
      <CalendarDateComponent date={date} isSelected={isSelected} onDatePress={onDatePress} />
    </View>
  )
}

/** A horizontal list of the days around today, in which the user selects one. */
export const HorizontalCalendar = memo(function HorizontalCalendar(props: Props) {
  const { selectedDate, today, onSelectDate } = props
  const [strip] = useState(() => createDayStrip(selectedDate))
  const list = useRef<ListRef>(null)
  const days = useMemo(() => stripDaysOf(today), [today])
  const indexOf = useCallback((date: Day) => days.findIndex((day) => day.isSame(date, 'day')), [days])

  const showDay = useCallback(
    (date: Day, viewPosition: number) => {
      const index = indexOf(date)
      if (index >= 0) void list.current?.scrollToIndex({ index, viewPosition, animated: true })
    },
    [indexOf],
  )

  const pick = useCallback(
    (date: Day) => {
      showDay(date, 0.4)
      strip.mark(date)
      // Highlight the day at once and load its events in the next frame, so that the press feels immediate.
      requestAnimationFrame(() => onSelectDate(date))
    },
    [showDay, strip, onSelectDate],
  )

  useEffect(() => {
    if (selectedDate.isSame(strip.getState().date, 'day')) return
    strip.mark(selectedDate)
    showDay(selectedDate, 0.55)
  }, [selectedDate, strip, showDay])

  const renderItem = useCallback(
    ({ item }: RowInfo<Day>) => <DayCell strip={strip} date={item} onDatePress={pick} />,
    [strip, pick],
  )
  const followMonth = useCallback(
    ({ viewableItems }: { viewableItems: { item: Day }[] }) =>
      strip.showMonth(monthOfMost(viewableItems.map(({ item }) => item))),
    [strip],
  )
  return (
    <View style={styles.strip}>
      <MonthTitle strip={strip} />
      <FlatList<Day>
        ref={list}
        horizontal
        renderScrollComponent={renderScrollView}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        testID="calendar-strip"
        data={days}
        renderItem={renderItem}
        keyExtractor={keyOf}
        separatorSize="none"
        getFixedItemSize={widthOfCell}
        initialScrollIndex={{ index: Math.max(0, indexOf(selectedDate)), viewPosition: 0.55 }}
        onViewableItemsChanged={followMonth}
        viewabilityConfig={WHOLE_CELLS}
        style={styles.days}
        contentContainerStyle={styles.cells}
      />
      <DayTitle strip={strip} today={today} />
    </View>
  )
})

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.white_01 },
  month: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M },
  // The height of a day cell, so that the content below does not move when the cells render.
  days: { minHeight: 2 * Spacing.XS + 16 + Spacing.XXS + FontSize.XXXL },
  // The first and last cells already include half of the gap.
  cells: { paddingHorizontal: Spacing.L - GAP / 2 },
  cell: { width: CELL_WIDTH },
  day: {
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    borderTopWidth: 8,
    borderTopColor: Colors.white_04,
  },
})
