import { translate } from '@/design-system/text/translate'
import { EXPENSE_STATUSES, type ExpenseStatus } from '../../model/records'
import { type CheckListProps, CheckListSheet } from './CheckListSheet'

export const TransactionStatusSheet = (props: CheckListProps<ExpenseStatus>) => (
  <CheckListSheet
    {...props}
    txTitle="expense.transactionStatus"
    options={EXPENSE_STATUSES.map((value) => ({
      value,
      label: translate('expense.transactionStatus', { context: value }),
    }))}
  />
)
