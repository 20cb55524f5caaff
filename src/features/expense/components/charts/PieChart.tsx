import { memo, useMemo } from 'react'
import { View } from 'react-native'
import Svg, { Text } from 'react-native-svg'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { fittedSize } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { PieIndicator } from './ChartLegend'
import { computeChartPercents, useChartColor } from './chartShares'
import { PieCurveSection } from './PieCurveSection'
import { PieLabelSection } from './PieLabelSection'
import { spreadAngles } from './pieGeometry'

export type PieRow = { cost: number; label: string; totalTrans: number }

type Props = {
  /** The diameter of the ring, measured at the middle of its stroke. */
  size: number
  strokeWidth?: number
  data?: readonly PieRow[]
  /** The field that determines the length of a section. */
  fieldCalculator?: 'cost' | 'totalTrans'
}

/** The smallest angle between two percentage labels at which they do not overlap, in degrees. */
const LABEL_GAP = 22

const NO_ROWS: readonly PieRow[] = []

/** A ring chart with the percentage of each section and a legend. */
export const PieChart = memo(function PieChart(props: Props) {
  const { size, strokeWidth = 18, data = NO_ROWS, fieldCalculator = 'totalTrans' } = props
  useLanguage()
  const colorOf = useChartColor()
  const sections = useMemo(() => computeChartPercents(data, fieldCalculator), [data, fieldCalculator])

  const r = size / 2
  const length = 2 * Math.PI * r
  const centre = r + strokeWidth / 2
  const side = size + strokeWidth
  // The round line caps of both neighbours extend into the gap.
  const gap = data.length > 1 ? strokeWidth + 4 : 0
  const offsetOf = (percent: number) => Math.min((length * (100 - percent)) / 100 + gap, length)
  const angles = spreadAngles(
    sections.map(({ percent, start }) => (start + percent / 2) * 3.6),
    LABEL_GAP,
  )
  const totalTrans = data.reduce((sum, row) => sum + row.totalTrans, 0)

  return (
    <View style={styles.chart}>
      <View style={[styles.ring, { width: side, height: side }]}>
        <Svg width={side} height={side} style={DRAWING}>
          {sections.map(({ percent, start }, position) => (
            <PieCurveSection
              key={position}
              cx={centre}
              cy={centre}
              r={r}
              arcLength={length}
              strokeWidth={strokeWidth}
              color={colorOf(position)}
              rotation={start * 3.6}
              minDashOffset={offsetOf(0)}
              maxDashOffset={offsetOf(percent)}
            />
          ))}
          <Text
            x={centre}
            y={centre}
            textAnchor="middle"
            fill={AppTheme.character_primary}
            fontFamily={FontFamily.semiBold}
            fontSize={fittedSize(FontSize.LS)}
            fontWeight={500}
          >
            {translate('expense.countTotalTrans', { count: totalTrans })}
          </Text>
          <Text
            x={centre}
            y={centre + Spacing.L}
            textAnchor="middle"
            fill={AppTheme.character_secondary_2}
            fontFamily={FontFamily.regular}
            fontSize={fittedSize(FontSize.M)}
          >
            {translate('expense.totalUsagePurpose', { count: data.length })}
          </Text>
        </Svg>
        <View style={styles.chips}>
          {sections.map(({ percent }, position) => (
            <PieLabelSection
              key={position}
              percent={percent}
              angle={angles[position] % 360}
              cx={centre}
              r={r}
            />
          ))}
        </View>
      </View>
      <View style={styles.legend}>
        {data.map((row, position) => (
          <PieIndicator key={position} {...row} color={colorOf(position)} />
        ))}
      </View>
    </View>
  )
})

// The ring can extend half a point beyond the edge of the SVG.
const DRAWING = [{ overflow: 'visible' } as const]

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: Spacing.XXL },
  // Space for percentage labels above and below the ring.
  ring: { marginVertical: Spacing.M },
  chips: { ...absoluteFill, pointerEvents: 'none' },
  legend: { alignSelf: 'stretch', gap: Spacing.L },
})
