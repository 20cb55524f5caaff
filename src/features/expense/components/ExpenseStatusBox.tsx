import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ExpenseStatus } from '../model/records'

const LOOKS = {
  in_progress: [AppTheme.yellow_2, AppTheme.yellow_7],
  completed: [AppTheme.green_1, AppTheme.green],
  completed_expired: [AppTheme.green_1, AppTheme.green],
  canceled: [AppTheme.red_1, AppTheme.red],
}

/** The label of a transaction's status. Renders nothing for an unknown status. */
export function ExpenseStatusBox({ status }: { status: ExpenseStatus }) {
  const look = LOOKS[status]
  if (!look) return null
  const [backgroundColor, textColor] = look
  return (
    <BaseText
      fontStyle="medium"
      multilangKey="expense.transactionStatus"
      multilangOptions={{ context: status }}
      textColor={textColor}
      style={[styles.box, { backgroundColor }]}
    />
  )
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
    overflow: 'hidden',
  },
})
