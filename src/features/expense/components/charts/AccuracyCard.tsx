import { observer } from 'mobx-react-lite'
import { type Ref, useState } from 'react'
import { PercentIcon } from '@/design-system/icons/PercentIcon'
import type { CostAccuracyType } from '../../model/records'
import { type Measurable, useMeasurable } from '../measurable'
import { CardHeading, SummaryCard } from '../SummaryCard'
import { HaftPieChart } from './HaftPieChart'

export type AccuracyCardRef = Measurable & { handleAnimate(): void }
type Props = { ref?: Ref<AccuracyCardRef>; costData?: CostAccuracyType | null }

/** The share of the bills that are marked as correct. */
export const AccuracyCard = observer(function AccuracyCard({ ref, costData }: Props) {
  const [isStarted, setIsStarted] = useState(false)
  const frame = useMeasurable(ref, { handleAnimate: () => setIsStarted(true) })
  const correct = costData?.correct.total ?? 0
  const incorrect = costData?.incorrect?.total ?? 0
  return (
    <SummaryCard ref={frame}>
      <CardHeading Icon={PercentIcon} txTitle="expense.transactionAccuracy" />
      {costData ? (
        <HaftPieChart
          isEnableAnim={isStarted}
          totalCorrect={correct}
          totalIncorrect={incorrect}
          // The share is 0 if no bill has been checked.
          percent={Math.round((correct / (correct + incorrect || 1)) * 100)}
        />
      ) : null}
    </SummaryCard>
  )
})
