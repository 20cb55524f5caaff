import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import type { Load } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { FormPage } from '../../components/FormPage'
import type { BillDetail } from '../../model/BillDetailModel'
import { TransactionError } from '../detail/TransactionError'
import { BillReview } from './BillReview'

type Place = RouteParams['expenseActivityDetail']

/** The review of one bill: its purpose, its budget, and whether it is correct. */
export default observer(function ExpenseActivityDetailScreen({ route }: { route: { params: Place } }) {
  const { transactionId, billId } = route.params
  const { billDetailStore: store } = useStores()
  useEffect(() => {
    void store.fetchBill({ transactionId, billId })
    // Leaving the screen discards the user's changes, unless they are being saved.
    return () => {
      if (!store.isSaving) store.billById(billId)?.resetFormData()
    }
  }, [store, transactionId, billId])

  const bill = store.billById(billId)
  const load = store.loadOf(billId)
  return (
    <View style={styles.screen}>
      {bill && !load.isGone ? (
        <Review bill={bill} load={load} place={route.params} />
      ) : (
        <TransactionError load={load} testID="expense:bill" />
      )}
    </View>
  )
})

const Review = observer(function Review(props: { bill: BillDetail; load: Load; place: Place }) {
  const { bill, load, place } = props
  const { billDetailStore: store } = useStores()
  // A pending save continues after the screen is closed, so there is nothing to lose.
  useLeaveGuard(() => !store.isSaving && bill.isChangedInfo)
  return (
    <FormPage
      label="general.save"
      disabled={!bill.isChangedInfo}
      isSending={store.isSaving}
      onSubmit={() => void store.saveBill(place)}
    >
      {load.isFailed ? <LoadFailure onRetry={load.refresh} style={styles.failure} /> : null}
      <BillReview bill={bill} />
    </FormPage>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.conditional_background_2 },
  failure: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M },
})
