import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { ChildTransaction } from '../../../model/ChildTransactionModel'
import { FilterDetailSheet, type FilterDetailSheetRef } from '../../../sheets/bills/FilterDetailSheet'
import { useTransactionDetail } from '../useTransactionDetail'
import { BillCard } from './BillCard'
import { HeaderFilterDetail } from './HeaderFilterDetail'

type Props = { transactionId: number; sharedHeightBottomActions: SharedValue<number> }

const keyOf = ({ id }: ChildTransaction) => String(id)

/** The bills of a transaction. */
export const TransactionDetail = observer(function TransactionDetail(props: Props) {
  const { transactionId, sharedHeightBottomActions } = props
  const detail = useTransactionDetail()
  const filter = useRef<FilterDetailSheetRef>(null)
  const reload = useCallback(() => void detail?.fetchChildTransaction(), [detail])
  useEffect(reload, [reload])
  const loadMore = useCallback(() => {
    // An empty list always reports that its end is reached. After an error, the user has to press retry.
    if (detail?.childTransactions.length && !detail.billPages.isFailed) void detail.fetchNextPageChildTrans()
  }, [detail])
  const renderItem = useCallback(
    ({ item }: RowInfo<ChildTransaction>) => <BillCard bill={item} transactionId={transactionId} />,
    [transactionId],
  )
  const room = useAnimatedStyle(() => ({ height: sharedHeightBottomActions.value }))

  if (!detail) return null
  return (
    <View style={styles.tab}>
      <HeaderFilterDetail onPressFilter={() => filter.current?.present()} />
      <FlatList
        testID="bill-list"
        data={detail.transMapped}
        renderItem={renderItem}
        keyExtractor={keyOf}
        refreshing={detail.isRefreshChildTrans}
        onRefresh={reload}
        onEndReached={loadMore}
        showEmptyListMessage={false}
        separatorBackgroundColor="transparent"
        estimatedItemSize={190}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        ListFooterComponent={
          <>
            {detail.billPages.isFailed ? <LoadFailure onRetry={detail.billPages.retry} /> : null}
            <Animated.View style={room} />
          </>
        }
      />
      <FilterDetailSheet ref={filter} transactionId={transactionId} />
    </View>
  )
})

const styles = StyleSheet.create({ tab: { flex: 1 }, content: { padding: Spacing.L } })
