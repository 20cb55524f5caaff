import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { ExpenseStatus } from '../model/records'
import { ExpenseStatusBox } from './ExpenseStatusBox'

type Props = {
  transNum: string
  status: ExpenseStatus
  avatar?: string | null
  serviceName: string
  displayName: string
  allocateQuota: string
  usageAmount: string
  approver?: string
  isWaitingForMe: boolean
  dueDate: string
  isEarlyExpired: boolean
  onPress: () => void
}

const Amount = ({ txTitle, value }: { txTitle: TextKey; value: string }) => (
  <View style={styles.amount}>
    <BaseText multilangKey={txTitle} style={styles.secondary} />
    <BaseText variant="subtitle2" fontStyle="medium">
      {value}
    </BaseText>
  </View>
)

/** The card of one transaction. */
export function TransactionOverview(props: Props) {
  const { approver, isWaitingForMe, dueDate, isEarlyExpired } = props
  const { primary } = useTheme()
  return (
    <Touchable testID="expense-card" style={styles.card} onPress={props.onPress}>
      <View style={styles.row}>
        <BaseText style={styles.secondary}>{props.transNum}</BaseText>
        <ExpenseStatusBox status={props.status} />
      </View>
      <View style={styles.service}>
        <UserAvatar source={{ uri: props.avatar }} />
        <View style={styles.names}>
          <NameText variant="subtitle2" fontStyle="semi-bold">
            {props.serviceName}
          </NameText>
          <NameText style={styles.secondary}>{props.displayName}</NameText>
        </View>
      </View>
      <View style={styles.row}>
        <Amount txTitle="expense.totalAllocatedQuota" value={props.allocateQuota} />
        <Amount txTitle="expense.totalUsageAmount" value={props.usageAmount} />
      </View>
      {approver || dueDate ? (
        <View style={styles.bottom}>
          {approver && isWaitingForMe ? (
            <BaseText fontStyle="medium" multilangKey="expense.waitingForYou" />
          ) : null}
          {approver && !isWaitingForMe ? (
            <TextHighlighter
              txKey="expense.waitingFor"
              tOption={{ displayName: approver }}
              boldWords={[approver]}
              numberOfLines={2}
              style={styles.waiting}
              highlightStyle={[styles.approver, { color: primary }]}
            />
          ) : null}
          {dueDate ? (
            <BaseText textColor={isEarlyExpired ? AppTheme.red : AppTheme.character_secondary_2}>
              {dueDate}
            </BaseText>
          ) : null}
        </View>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.M,
    marginHorizontal: Spacing.L,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_1,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.M },
  service: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  names: { flex: 1 },
  amount: { flex: 1, gap: Spacing.XXXS },
  secondary: { color: AppTheme.character_secondary_2 },
  bottom: {
    gap: Spacing.XXXS,
    paddingTop: Spacing.M,
    borderTopWidth: 0.5,
    borderTopColor: AppTheme.conditional_button_divider,
  },
  waiting: { fontSize: 12, lineHeight: 16 },
  approver: { fontFamily: FontFamily.semiBold },
})
