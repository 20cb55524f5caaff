import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { useCallback, useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate } from '@/foundation/navigation/navigationService'
import { ActivitiesCard } from '../../../components/activities/ActivitiesCard'
import { AccuracyCard, type AccuracyCardRef } from '../../../components/charts/AccuracyCard'
import { AllocationCard, type AllocationCardRef } from '../../../components/charts/AllocationCard'
import { UsagePurposeCard } from '../../../components/charts/UsagePurposeCard'
import { SummaryCard } from '../../../components/SummaryCard'
import { useTransactionDetail } from '../useTransactionDetail'
import { HeaderCard } from './HeaderCard'
import { useChartStarts } from './useChartStarts'

type Props = { sharedHeightBottomActions: SharedValue<number> }

/** A transaction at a glance. */
export const TransactionSummary = observer(function TransactionSummary(props: Props) {
  const { sharedHeightBottomActions } = props
  const detail = useTransactionDetail()
  useEffect(() => {
    void detail?.fetchServicesTypeDetail()
    detail?.onResetFilter()
  }, [detail])

  const content = useRef<View>(null)
  const accuracy = useRef<AccuracyCardRef>(null)
  const allocation = useRef<AllocationCardRef>(null)
  const scrolling = useChartStarts(content, sharedHeightBottomActions, [
    { card: accuracy, share: 50, start: () => accuracy.current?.handleAnimate() },
    { card: allocation, share: 30, start: () => allocation.current?.startAnimation() },
  ])

  const { safeAreaInsets } = useCustomInset()
  const inset = safeAreaInsets.bottom
  const spacer = useAnimatedStyle(() => ({ height: Math.max(sharedHeightBottomActions.value, inset) }))

  const openActivities = useCallback(() => {
    if (!detail?.transactionInfo) return
    const { historyActivities, currentStep, transactionInfo } = detail
    const { id, status } = transactionInfo
    navigate('transactionActivities', { id, historyData: historyActivities, currentStep, status })
  }, [detail])

  if (!detail?.transactionInfo) return null
  // The cards are memoized, and a snapshot stays the same object until its data changes.
  const cost = detail.costDetail && getSnapshot(detail.costDetail)
  const { historyLoad, costLoad } = detail
  return (
    <ScrollView {...scrolling} showsVerticalScrollIndicator={false}>
      <View ref={content} collapsable={false} style={styles.content}>
        <HeaderCard transaction={detail.transactionInfo} />
        <SummaryCard>
          <ActivitiesCard
            transactionInfo={detail.transactionInfo}
            currentStep={detail.currentStep}
            onPressDetail={openActivities}
          />
          {historyLoad.isFailed ? <LoadFailure onRetry={historyLoad.refresh} /> : null}
        </SummaryCard>
        {costLoad.isFailed ? (
          <SummaryCard>
            <LoadFailure onRetry={costLoad.refresh} />
          </SummaryCard>
        ) : null}
        {cost || !costLoad.isFailed ? (
          <>
            <AccuracyCard ref={accuracy} costData={cost?.accuracyCorrect} />
            <AllocationCard ref={allocation} budgets={cost?.budgetTypes} />
            <SummaryCard>
              <UsagePurposeCard costUsagePurposes={cost?.usagePurposeTypes} />
            </SummaryCard>
          </>
        ) : null}
        <Animated.View style={spacer} />
      </View>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  content: { gap: Spacing.L, paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
})
