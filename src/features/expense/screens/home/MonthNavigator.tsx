import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { CalendarOutlineIcon } from '@/design-system/icons/CalendarOutlineIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { shiftMonths } from '../../services/monthRange'

/** The selected months. The arrows shift them, the label opens the month picker. */
export const MonthNavigator = observer(function MonthNavigator() {
  const store = useStores().expenseStore
  useLanguage()
  const arrow = (icon: 'ChevronLeft' | 'ChevronRight', months: number) => {
    const { start, end } = shiftMonths(store.startTime, store.endTime, months)
    return (
      <Button.Icon
        icon={icon}
        iconColor={AppTheme.character_primary}
        accessibilityLabel={dayjs(start).format('MMMM YYYY')}
        onPress={() => void store.updateMonthFilter(start, end)}
      />
    )
  }
  return (
    <View style={styles.row}>
      {arrow('ChevronLeft', -1)}
      <Touchable style={styles.label} hitSlop={10} onPress={store.openMonthSelectSheet}>
        <CalendarOutlineIcon width={18} color={AppTheme.character_primary} />
        <BaseText variant="subtitle2" fontStyle="bold">
          {store.monthFilterFormatted}
        </BaseText>
        <ArrowDropDown color={AppTheme.character_primary} />
      </Touchable>
      {arrow('ChevronRight', 1)}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.L,
    paddingBottom: Spacing.M,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
