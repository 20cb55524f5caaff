import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import type { ExpenseStatus } from '../model/records'

const LOOKS = {
  in_progress: ['yellow_2', 'yellow_7'],
  completed: ['green_1', 'green'],
  completed_expired: ['green_1', 'green'],
  canceled: ['red_1', 'red'],
} as const

/** The label of a transaction's status. Renders nothing for an unknown status. */
export function ExpenseStatusBox({ status }: { status: ExpenseStatus }) {
  const theme = useTheme()
  const look = LOOKS[status]
  if (!look) return null
  const [background, text] = look
  return (
    <BaseText
      fontStyle="medium"
      multilangKey="expense.transactionStatus"
      multilangOptions={{ context: status }}
      textColor={theme[text]}
      style={[styles.box, { backgroundColor: theme[background] }]}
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
