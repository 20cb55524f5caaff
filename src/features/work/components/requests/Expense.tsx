import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { BaseText } from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { navigate } from '@/foundation/navigation/navigationService'
import { useExpenseChildTransactions } from '../../queries/useExpenseChildTransactions'
import { dueText } from '../../services/dueText'
import { isClosed } from '../../services/taskTitles'
import { SeeMore } from '../tiles/SeeMore'
import { GREETING_LINES, TileText, type TileTextProps, tileStyles } from '../tiles/TileText'
import { ExpenseTransactionItem } from './ExpenseTransactionItem'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

const money = (digits?: string) => (digits ? `${formatThousandSeparator(digits)} VND` : '')

/** Two tiles next to each other. If one is empty, the other takes the whole row. */
function Pair({ tiles }: { tiles: Pick<TileTextProps, 'txTitle' | 'content'>[] }) {
  const filled = tiles.filter(({ content }) => content)
  return filled.length > 0 ? (
    <View style={styles.pair}>
      {filled.map((tile) => (
        <TileText key={tile.txTitle} {...tile} style={styles.tile} />
      ))}
    </View>
  ) : null
}

/** The expenses of an employee in one cycle, for approval. */
export function Expense({ item, title, onPress }: RequestProps) {
  useMinuteOfReturn()
  const cycle = item.ExpenseCycle?.Value?.name
  return (
    <RequestBody onPress={onPress} below={onPress ? null : <Bills transactionId={item.RequestID?.Value} />}>
      <TextHighlighter
        text={title}
        numberOfLines={GREETING_LINES}
        boldWords={[item.assignTo.displayName ?? '']}
        style={tileStyles.title}
      />
      {cycle ? <BaseText style={styles.cycle}>{cycle}</BaseText> : null}
      <Pair
        tiles={[
          { txTitle: 'work.description', content: item.description },
          // A decided expense is no longer due. Its past due time would read "Expired".
          { txTitle: 'expense.dueInLabel', content: isClosed(item) ? '' : dueText(item.ExpiredTime?.Value) },
        ]}
      />
      <Pair
        tiles={[
          { txTitle: 'expense.serviceType', content: item.ServiceTypeName?.Value },
          { txTitle: 'expense.assetType', content: item.AssetType?.Value },
        ]}
      />
      <Pair
        tiles={[
          { txTitle: 'expense.totalAllocatedQuota', content: money(item.TotalQuotaAmount?.Value) },
          { txTitle: 'expense.totalUsageAmount', content: money(item.TotalUseAmount?.Value) },
        ]}
      />
    </RequestBody>
  )
}

/** The first bills of an expense. The transaction's screen shows all of them. */
function Bills({ transactionId }: { transactionId?: string }) {
  const { primary } = useTheme()
  const { data, isWaiting, isFailed, refresh } = useExpenseChildTransactions(transactionId)
  const { data: received, total = 0 } = data?.pages[0] ?? {}
  const bills = (received ?? []).filter(Boolean)
  const open = () => navigate('transactionDetail', { id: Number(transactionId) })
  // Keep the section visible until the bills have loaded: without it, the expense would look like one without
  // bills.
  const isUnknown = Boolean(transactionId) && (isWaiting || isFailed)
  if (!bills.length && !isUnknown) return null
  return (
    <>
      <View style={styles.header}>
        <BaseText multilangKey="expense.transaction" style={tileStyles.heading} />
        {bills.length > 0 ? (
          <Touchable hitSlop={reach} onPress={open}>
            <BaseText fontStyle="medium" multilangKey="work.seeAll" textColor={primary} />
          </Touchable>
        ) : null}
      </View>
      {isFailed ? <LoadFailure onRetry={refresh} /> : null}
      {isWaiting && !bills.length ? <Skeleton.List amount={2} template={<Skeleton.Overview />} /> : null}
      {bills.map((bill) => (
        <ExpenseTransactionItem key={bill.id} item={bill} />
      ))}
      {total > bills.length ? <SeeMore onSeeMore={open} /> : null}
    </>
  )
}

const reach = { top: 12, bottom: 12, left: 20, right: 10 }

const styles = StyleSheet.create({
  cycle: {
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.XS,
    color: AppTheme.neutral_11,
  },
  pair: { flexDirection: 'row', gap: Spacing.L },
  tile: { flex: 1 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
})
