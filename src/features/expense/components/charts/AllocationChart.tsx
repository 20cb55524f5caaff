import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { AllocateBar } from './AllocateBar'
import { AllocateIndicator } from './ChartLegend'
import { computeChartPercents, useChartColor } from './chartShares'

/** `title` is the code of a budget type. */
export type AllocationRow = { cost: number; transactions: number; title: string }

type Props = {
  data: readonly AllocationRow[]
  /** Starts the animation of the bars, which are empty until then. */
  isAutoProcessAnimation?: boolean
  /** The field that determines the length of a segment. */
  fieldCalculator?: 'cost' | 'transactions'
}

/** The split of costs between budgets, as a segmented bar with a legend. */
export const AllocationChart = memo(function AllocationChart(props: Props) {
  const { data, isAutoProcessAnimation, fieldCalculator = 'transactions' } = props
  useLanguage()
  const colorOf = useChartColor()
  const items = useMemo(() => computeChartPercents(data, fieldCalculator), [data, fieldCalculator])
  const parts = items.map((item, position) => ({ ...item, color: colorOf(position) }))
  return (
    <View style={styles.chart}>
      <View style={styles.bars}>
        {parts
          .filter(({ percent }) => percent > 0)
          .map(({ color, percent }, position) => (
            <AllocateBar
              key={position}
              color={color}
              percent={percent}
              isAutoProcessAnimation={isAutoProcessAnimation}
            />
          ))}
      </View>
      {parts.map(({ color, title, transactions, cost }, position) => (
        <AllocateIndicator
          key={position}
          color={color}
          label={translate('expense.budgetType', { context: title, defaultValue: title })}
          totalTrans={transactions}
          cost={cost}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  chart: { gap: Spacing.L },
  bars: { flexDirection: 'row', gap: 4 },
})
