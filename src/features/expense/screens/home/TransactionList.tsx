import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import { useTabPress } from '@/design-system/lists/useTabPress'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { Transaction } from '../../model/TransactionModel'
import { TransactionCard } from './TransactionCard'

const REST_AFTER_FAILURE_MS = 3000

/** The title of a cycle, or one of its transactions. */
type Row = { key: string; title: string; count: number } | Transaction

const isTitle = (row: Row) => 'count' in row
const keyOf = (row: Row) => ('count' in row ? row.key : String(row.id))
const typeOf = (row: Row) => (isTitle(row) ? 'title' : 'transaction')

const renderItem = ({ item }: RowInfo<Row>) =>
  'count' in item ? (
    <View style={styles.title}>
      <BaseText variant="subtitle1" fontStyle="semi-bold">
        {item.title}
      </BaseText>
      <BaseText
        multilangKey="expense.countTotalTrans"
        multilangOptions={{ count: item.count }}
        style={styles.count}
      />
    </View>
  ) : (
    <TransactionCard transaction={item} />
  )

const skeleton = <Skeleton.List amount={4} separatorSize="small" template={<Skeleton.Task />} />

/** The transactions, grouped by cycle. Loads further pages while the user scrolls. */
export const TransactionList = observer(function TransactionList() {
  const store = useStores().expenseStore
  const { pages, isRefreshingTrans, isLoadingTransaction, isErrorTrans, isTransactionOver } = store
  // If the request for the current filter failed, the old rows would look like its result.
  const sections = pages.isOutdated ? [] : store.transactionsSectionMapped
  const rows = sections.flatMap(({ title, data }): Row[] => [
    // The cycle is not a unique key: it can have several sections.
    { key: `before ${data[0].id}`, title, count: data.length },
    ...data,
  ])
  const hasRows = rows.length > 0

  const reload = useCallback(() => void store.fetchTransactions(), [store])
  const loadMore = useCallback(() => void store.fetchNextPageTransactions(), [store])
  const askedAt = useRef(0)
  const onEndReached = useCallback(() => {
    // An empty list always reports that its end is reached. After an error, the end stays in view and is
    // reported many times a second while the user scrolls.
    const isTooSoon = store.isErrorTrans && Date.now() - askedAt.current < REST_AFTER_FAILURE_MS
    if (store.transactions.length === 0 || isTooSoon) return
    askedAt.current = Date.now()
    loadMore()
  }, [store, loadMore])
  const { ref, onScroll, jumpToTop } = useTabPress(reload)
  const filter = JSON.stringify(store.getParamsFilter(0))
  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll to the top when the filter changes
  useEffect(jumpToTop, [filter])

  const list = {
    rows,
    isWaiting: isLoadingTransaction || (!hasRows && (isRefreshingTrans || pages.isWaiting)),
    isFailed: isErrorTrans && !isRefreshingTrans,
    isRefreshing: isRefreshingTrans,
    hasNextPage: !isTransactionOver,
    loadMore,
    refresh: reload,
  }
  return (
    <FlatList
      {...listOf(list)}
      ref={ref}
      testID="expense-list"
      renderItem={renderItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      ListSkeletonComponent={skeleton}
      onEndReached={onEndReached}
      onEndReachedThreshold={3}
      onScroll={onScroll}
      separatorSize="normal"
      separatorBackgroundColor="transparent"
      estimatedItemSize={216}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={hasRows ? styles.content : undefined}
    />
  )
})

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.M, paddingBottom: TAB_BAR_REACH },
  title: { paddingHorizontal: Spacing.L, paddingTop: Spacing.XS },
  count: { color: AppTheme.character_secondary_2 },
})
