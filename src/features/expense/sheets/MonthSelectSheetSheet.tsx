import { useState } from 'react'
import { Animated, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { dayjs } from '@/i18n/dayjs'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { type MonthChoice, markOf, tapMonth, wholeMonths } from '../services/monthRange'

const FIRST_YEAR = 2001
const yearsSoFar = () =>
  Array.from({ length: new Date().getFullYear() - FIRST_YEAR + 1 }, (_, i) => FIRST_YEAR + i)
const QUARTERS = [0, 3, 6, 9]

const CELL = 51
const YEAR_TITLE = 44
const YEAR_HEIGHT = YEAR_TITLE + 4 * CELL + Spacing.M

export type MonthSelectSheetProps = {
  start?: Date
  end?: Date
  onApply: (start: Date, end: Date) => void
}
type Props = MonthSelectSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

const keyOf = String
const heightOf = () => YEAR_HEIGHT

/** Selects one month or a range of months. The current year is at the bottom. */
export function MonthSelectSheetSheet({ start, end, onApply, maxHeightAnimated }: Props) {
  const [choice, setChoice] = useState<MonthChoice>(() => ({
    start: start ?? new Date(),
    end,
    prevStep: 'start',
    isFirstInteraction: Boolean(start && end),
  }))
  const [years] = useState(yearsSoFar)
  const { primary_2, primary_5 } = useTheme()
  const colors = {
    starting: primary_5,
    rangeStart: primary_5,
    ending: primary_5,
    selected: primary_2,
    unknown: undefined,
  }
  const names = dayjs().localeData().monthsShort()
  const apply = () => {
    const months = wholeMonths(choice)
    onApply(months.start, months.end)
    hideBottomSheet()
  }
  const renderYear = ({ item: year }: RowInfo<number>) => (
    <View style={[styles.year, year !== years.at(-1) && styles.line]}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" style={styles.yearTitle}>
        {String(year)}
      </BaseText>
      {QUARTERS.map((first) => (
        <View key={first} style={styles.row}>
          {[first, first + 1, first + 2].map((index) => {
            const month = new Date(year, index, 1)
            const mark = markOf(month, choice)
            const isEnd = mark !== 'selected' && mark !== 'unknown'
            return (
              <Touchable
                key={index}
                accessibilityLabel={`${names[index]} ${year}`}
                accessibilityState={{ selected: mark !== 'unknown' }}
                style={[styles.cell, styles[mark], { backgroundColor: colors[mark] }]}
                onPress={() => setChoice(tapMonth(choice, month))}
              >
                <BaseText
                  variant="subtitle2"
                  fontStyle={isEnd ? 'bold' : 'regular'}
                  style={mark !== 'unknown' && styles.chosen}
                >
                  {names[index]}
                </BaseText>
              </Touchable>
            )
          })}
        </View>
      ))}
    </View>
  )
  return (
    <Animated.View style={{ height: deviceHeight, maxHeight: maxHeightAnimated }}>
      <BaseText variant="h4" fontStyle="semi-bold" multilangKey="expense.fiscalMonth" style={styles.title} />
      <FlatList<number>
        data={years}
        renderItem={renderYear}
        keyExtractor={keyOf}
        getFixedItemSize={heightOf}
        estimatedItemSize={YEAR_HEIGHT}
        alignItemsAtEnd
        initialScrollAtEnd
        separatorSize="none"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
      <View style={[styles.footer, useFooterSpace()]}>
        <Button multilangLabel="general.apply" disabled={choice.isFirstInteraction} onPress={apply} />
      </View>
    </Animated.View>
  )
}

const left = { borderTopLeftRadius: Radius.S, borderBottomLeftRadius: Radius.S }
const right = { borderTopRightRadius: Radius.S, borderBottomRightRadius: Radius.S }

const styles = StyleSheet.create({
  title: { paddingBottom: Spacing.M, textAlign: 'center' },
  list: { flex: 1 },
  year: { height: YEAR_HEIGHT, marginHorizontal: Spacing.L, paddingBottom: Spacing.M },
  line: { borderBottomWidth: 0.5, borderBottomColor: AppTheme.conditional_button_divider },
  yearTitle: { height: YEAR_TITLE, lineHeight: YEAR_TITLE, textAlign: 'center' },
  row: { flexDirection: 'row' },
  cell: { flex: 1, height: CELL, alignItems: 'center', justifyContent: 'center' },
  chosen: { color: AppTheme.character_white },
  starting: { ...left, ...right },
  rangeStart: left,
  ending: right,
  selected: {},
  unknown: {},
  footer: { flexDirection: 'row', paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
})
