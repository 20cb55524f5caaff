import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ActivitiesIcon } from '@/design-system/icons/ActivitiesIcon'
import { ArrowRightIcon } from '@/design-system/icons/ArrowRightIcon'
import { TimerIcon } from '@/design-system/icons/TimerIcon'
import { UserIcon } from '@/design-system/icons/UserIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, Spacing } from '@/design-system/theme/tokens'
import type { Transaction } from '../../model/TransactionModel'
import { ExpenseStatusBox } from '../ExpenseStatusBox'
import { SecondaryButton } from '../SecondaryButton'
import { CardHeading } from '../SummaryCard'
import { ActivitiesProgress, type ProgressStep } from './ActivitiesProgress'

type Props = { transactionInfo: Transaction; currentStep: ProgressStep; onPressDetail: () => void }

const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    {icon}
    <View style={styles.text}>{children}</View>
  </View>
)

const Arrow = () => <ArrowRightIcon width={16} />

/** The progress of a transaction, the person whose action is pending, and the due date. */
export const ActivitiesCard = observer(function ActivitiesCard(props: Props) {
  const { transactionInfo: transaction, currentStep, onPressDetail } = props
  const { displayName } = transaction.pic
  return (
    <>
      <View style={styles.header}>
        <CardHeading Icon={ActivitiesIcon} txTitle="expense.transactionDetail.activities" />
        <ExpenseStatusBox status={transaction.status} />
      </View>
      <ActivitiesProgress status={currentStep} />
      {transaction.status === 'in_progress' || transaction.isDue ? (
        <View style={styles.lines}>
          {transaction.status === 'in_progress' && displayName ? (
            <Line icon={<UserIcon />}>
              <TextHighlighter
                txKey={transaction.isWaitingForYou ? 'expense.waitingForYou' : 'expense.waitingFor'}
                tOption={{ displayName }}
                boldWords={[displayName]}
                highlightStyle={styles.person}
              />
            </Line>
          ) : null}
          {transaction.isDue ? (
            <Line icon={<TimerIcon width={16} />}>
              <BaseText
                variant="body1"
                textColor={transaction.isEarlyExpired ? AppTheme.red : AppTheme.character_primary}
              >
                {transaction.expiredFormatted}
              </BaseText>
            </Line>
          ) : null}
        </View>
      ) : null}
      <View style={styles.line}>
        <SecondaryButton multilangLabel="general.seeDetail" Trailing={Arrow} onPress={onPressDetail} />
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  lines: { gap: Spacing.XS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
  person: { color: AppTheme.character_link, fontFamily: FontFamily.semiBold },
})
