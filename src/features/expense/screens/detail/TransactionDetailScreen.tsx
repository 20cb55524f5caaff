import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { TaskDetailSkeleton } from '@/features/work/components'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { useStackGuard } from '@/overlays/stack/useStackGuard'
import { TransactionDetail } from './bills/TransactionDetail'
import { DecisionBar } from './DecisionBar'
import { TransactionSummary } from './summary/TransactionSummary'
import { TransactionError } from './TransactionError'

type Props = {
  route: { params?: Partial<RouteParams['transactionDetail']> }
  navigation: Parameters<typeof useStackGuard>[0]
}

const TEST_ID = 'expense:transaction-detail'

/** The summary and the bills of a transaction, with the buttons to approve, reject or delegate it. */
export default observer(function TransactionDetailScreen({ route, navigation }: Props) {
  const { id, initData } = route.params ?? {}
  const { expenseStore } = useStores()
  const isStable = useScreenFrameStable(navigation)
  useStackGuard(navigation)

  // Show the record from the list during the entry transition.
  useLayoutEffect(() => {
    if (id && initData) expenseStore.addDetail(id, initData)
  }, [expenseStore, id, initData])
  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when a link passes new params
  useEffect(() => {
    if (isStable && id) void expenseStore.fetchTransactionDetail(id, initData)
  }, [isStable, route.params])

  const detail = expenseStore.transactionDetailById(id)
  if (!id || detail?.isError) return <TransactionError testID={TEST_ID} load={detail?.infoLoad} />
  if (detail?.transactionInfo) return <Tabs key={id} id={id} />
  return <TaskDetailSkeleton testID={TEST_ID} />
})

type Scene = { route: { key: string } }

function Tabs({ id }: { id: number }) {
  /** The height of the `DecisionBar`, which covers the end of both tabs. */
  const sharedHeightBottomActions: SharedValue<number> = useSharedValue(0)
  const [routes] = useState(() => [
    { key: 'summary', tabBarLabel: translate('expense.summary') },
    { key: 'detail', tabBarLabel: translate('expense.detailed') },
  ])
  const renderScene = useCallback(
    ({ route }: Scene) =>
      route.key === 'summary' ? (
        <TransactionSummary sharedHeightBottomActions={sharedHeightBottomActions} />
      ) : (
        <TransactionDetail transactionId={id} sharedHeightBottomActions={sharedHeightBottomActions} />
      ),
    [id, sharedHeightBottomActions],
  )
  return (
    <View testID={TEST_ID} style={styles.screen}>
      <AppTab routes={routes} renderScene={renderScene} />
      <DecisionBar sharedHeightBottomActions={sharedHeightBottomActions} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.conditional_background_1 },
})
