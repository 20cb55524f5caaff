import { memo, type Ref, useMemo, useState } from 'react'
import { SwapIcon } from '@/design-system/icons/SwapIcon'
import type { CostBudgetType } from '../../model/records'
import { type Measurable, useMeasurable } from '../measurable'
import { CardHeading, SummaryCard } from '../SummaryCard'
import { AllocationChart } from './AllocationChart'

export type AllocationCardRef = Measurable & { startAnimation(): void }
type Props = {
  ref?: Ref<AllocationCardRef>
  /** Undefined until the costs have been loaded. */
  budgets?: readonly CostBudgetType[]
}

/** The split of a transaction's cost between budgets. */
export const AllocationCard = memo(function AllocationCard({ ref, budgets }: Props) {
  const [isStarted, setIsStarted] = useState(false)
  const frame = useMeasurable(ref, { startAnimation: () => setIsStarted(true) })
  const rows = useMemo(
    () =>
      budgets?.map(({ totalCost, total, typeCode }) => ({
        cost: totalCost,
        transactions: total,
        title: typeCode,
      })),
    [budgets],
  )
  return (
    <SummaryCard ref={frame}>
      <CardHeading Icon={SwapIcon} txTitle="expense.allocationRequest" />
      {rows ? (
        <AllocationChart data={rows} fieldCalculator="cost" isAutoProcessAnimation={isStarted} />
      ) : null}
    </SummaryCard>
  )
})
