import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { SecondaryButton } from '../../components/SecondaryButton'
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
  const { bottom, keyboardExcludeInset } = useCustomInset()
  useLeaveGuard(() => bill.isChangedInfo)
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)
  return (
    <>
      <ScrollView
        ref={scroll}
        style={styles.screen}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
        }}
      >
        <BillReview bill={bill} />
      </ScrollView>
      <KeyboardTrackingView
        excludeBottomInset={keyboardExcludeInset}
        style={styles.footer}
        onAvoidInputOffset={(hidden) =>
          scroll.current?.scrollTo({ y: offset.current + hidden, animated: true })
        }
      >
        <View style={[styles.buttons, { marginBottom: bottom }]}>
          <SecondaryButton multilangLabel="general.cancel" onPress={goBack} />
          <Button
            multilangLabel="general.save"
            disabled={!bill.isChangedInfo}
            isLoading={store.isSaving}
            onPress={() => void store.saveBill(place)}
          />
        </View>
      </KeyboardTrackingView>
    </>
  )
})

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: theme.conditional_background_2 },
  footer: {
    backgroundColor: Colors.white_01,
    borderTopWidth: 1,
    borderTopColor: theme.conditional_button_divider,
  },
  buttons: { flexDirection: 'row', gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
}))
