import { memo, useMemo } from 'react'
import { UsagePurposeIcon } from '@/design-system/icons/UsagePurposeIcon'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useLanguage } from '@/i18n/useLanguage'
import type { CostUsagePurpose } from '../../model/records'
import { CardHeading } from '../SummaryCard'
import { PieChart } from './PieChart'

type Props = {
  /** Undefined until the costs have been loaded: an empty list would show a ring with 0 purposes. */
  costUsagePurposes?: readonly CostUsagePurpose[]
}

/** The split of a transaction's cost between usage purposes. */
export const UsagePurposeCard = memo(function UsagePurposeCard({ costUsagePurposes }: Props) {
  const lang = useLanguage()
  const rows = useMemo(
    () =>
      costUsagePurposes?.map(({ totalCost, total, multiLang }) => ({
        cost: totalCost,
        label: multiLang[lang]?.name ?? '',
        totalTrans: total,
      })),
    [costUsagePurposes, lang],
  )
  return (
    <>
      <CardHeading Icon={UsagePurposeIcon} txTitle="expense.usagePurpose" />
      {rows ? <PieChart size={deviceWidth * 0.5} data={rows} fieldCalculator="cost" /> : null}
    </>
  )
})
