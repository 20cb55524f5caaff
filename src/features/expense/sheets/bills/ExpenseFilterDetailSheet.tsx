import { FilterMenu } from '../filter/ExpenseFilterSheet'

type Props = {
  badgeService: number
  badgeBillDate: number
  badgeTotalAmount: number
  onPressService: () => void
  onPressBillDate: () => void
  onPressAmount: () => void
  onResetFilter: () => void
  onApply: () => void
}

/** The filter menu for the bills of a transaction. */
export const ExpenseFilterDetailSheet = (props: Props) => (
  <FilterMenu
    rows={[
      ['expense.headerFilter.serviceTypes', props.badgeService, props.onPressService],
      ['expense.billDate', props.badgeBillDate, props.onPressBillDate],
      ['expense.totalAmount', props.badgeTotalAmount, props.onPressAmount],
    ]}
    onReset={props.onResetFilter}
    onApply={props.onApply}
  />
)
