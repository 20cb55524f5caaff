import { View } from 'react-native'
import { Badge } from '@/design-system/buttons/Badge'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CaretRight } from '@/design-system/icons/CaretRight'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'

type Props = {
  badgeStatus: number
  badgeService: number
  badgeOwnerList: number
  onPressTransaction: () => void
  onPressServiceTypes: () => void
  onPressOwner: () => void
  onResetFilter: () => void
  onApply: () => void
}

/** The filter menu for transactions, with the number of selected values per criterion. */
export const ExpenseFilterSheet = (props: Props) => (
  <FilterMenu
    rows={[
      ['expense.headerFilter.status', props.badgeStatus, props.onPressTransaction],
      ['expense.headerFilter.serviceTypes', props.badgeService, props.onPressServiceTypes],
      ['expense.transactionOwner', props.badgeOwnerList, props.onPressOwner],
    ]}
    onReset={props.onResetFilter}
    onApply={props.onApply}
  />
)

type MenuProps = {
  rows: [txTitle: TextKey, count: number, open: () => void][]
  onReset: () => void
  onApply: () => void
}

/** The first sheet of a filter: one row for each criterion. */
export const FilterMenu = ({ rows, onReset, onApply }: MenuProps) => (
  <View style={useFooterSpace()}>
    <View style={[styles.row, styles.line]}>
      <BaseText variant="h4" fontStyle="bold" multilangKey="general.filters" style={styles.title} />
      {rows.some(([, count]) => count > 0) ? (
        <Button.Text multilangLabel="general.reset" hitSlop={10} onPress={onReset} />
      ) : null}
    </View>
    {rows.map(([txTitle, count, open]) => (
      <Touchable key={txTitle} style={styles.row} onPress={open}>
        <BaseText variant="subtitle2" multilangKey={txTitle} style={styles.title} />
        {count > 0 ? <Badge count={count} containerStyle={styles.badge} /> : null}
        <CaretRight />
      </Touchable>
    ))}
    <View style={styles.footer}>
      <Button multilangLabel="general.apply" onPress={onApply} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingHorizontal: Spacing.L,
  },
  line: { borderBottomWidth: 0.5, borderBottomColor: AppTheme.conditional_button_divider },
  title: { flex: 1 },
  badge: { alignSelf: 'center' },
  footer: { flexDirection: 'row', paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
})
