import { View } from 'react-native'
import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ServerBill } from '@/features/expense'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'

const Row = ({ label, value, ...look }: BaseTextProps & { label: TextKey; value?: string }) => (
  <View style={styles.row}>
    <BaseText variant="subtitle2" multilangKey={label} style={styles.label} />
    <BaseText variant="subtitle2" {...look} style={styles.value}>
      {value}
    </BaseText>
  </View>
)

/** One bill of an expense. */
export function ExpenseTransactionItem({ item }: { item: ServerBill }) {
  const language = useLanguage()
  const nameIn = (names: Pick<ServerBill['service'], 'multiLang'> | null) =>
    LanguageHelper.remapDataWithPriorityLang(names?.multiLang)[language]?.name
  const isCorrect = item.billStatus === 'correct'
  return (
    <View style={styles.card}>
      <Row label="expense.serviceType" textColor={AppTheme.character_primary} value={nameIn(item.service)} />
      <Row
        label="work.amount"
        fontStyle="semi-bold"
        textColor={AppTheme.character_primary}
        value={`${formatThousandSeparator(item.totalCost ?? 0)} ${item.currency ?? ''}`}
      />
      <View style={styles.divider} />
      <Row
        label="expense.billStatus"
        fontStyle="medium"
        // A bill without a review is not shown as incorrect.
        {...(item.billStatus
          ? {
              textColor: isCorrect ? AppTheme.green_7 : AppTheme.red,
              multilangKey: `expense.${item.billStatus}`,
            }
          : { textColor: AppTheme.character_primary, value: '-' })}
      />
      <Row
        label="expense.usagePurpose"
        textColor={AppTheme.character_primary}
        value={nameIn(item.actualUsagePurpose) ?? '-'}
      />
      <Row label="work.description" textColor={AppTheme.character_primary} value={item.descr || '-'} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_1,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.L },
  /** The label keeps its width if the value is long. */
  label: { flexShrink: 0, maxWidth: '60%', color: AppTheme.neutral_7 },
  value: { flexShrink: 1, textAlign: 'right' },
  divider: { height: 1, backgroundColor: AppTheme.neutral_5 },
})
