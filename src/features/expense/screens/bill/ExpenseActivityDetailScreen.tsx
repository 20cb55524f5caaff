import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { StyleSheet } from '@/design-system/theme/styles'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { goBack } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { FormPage } from '../../components/FormPage'
import type { BillDetail } from '../../model/BillDetailModel'
import { BillReview } from './BillReview'

type Place = RouteParams['expenseActivityDetail']

/** One bill: what it was for, who pays for it, and whether it is right. */
export default observer(function ExpenseActivityDetailScreen({ route }: { route: { params: Place } }) {
  const { transactionId, billId } = route.params
  const { billDetailStore: store } = useStores()
  const [isFailed, setIsFailed] = useState(false)
  useEffect(() => {
    // An earlier visit may have left something that this one would send unseen.
    store.billById(billId)?.resetFormData()
    store.fetchBill({ transactionId, billId }).catch(() => setIsFailed(true))
  }, [store, transactionId, billId])

  const bill = store.billById(billId)
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {bill ? <Review bill={bill} place={route.params} /> : null}
      {!bill && isFailed ? <ErrorView onPrimaryBtnPress={goBack} /> : null}
    </View>
  )
})

const Review = observer(function Review({ bill, place }: { bill: BillDetail; place: Place }) {
  const { billDetailStore: store } = useStores()
  useLeaveGuard(() => bill.isChangedInfo)
  return (
    <FormPage
      label="general.save"
      disabled={!bill.isChangedInfo}
      isSending={store.isSaving}
      onSubmit={() => void store.saveBill(place)}
    >
      <BillReview bill={bill} />
    </FormPage>
  )
})

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: theme.conditional_background_2 },
}))
