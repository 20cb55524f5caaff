import { memo, useEffect, useId } from 'react'
import { View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Circle, LinearGradient, Stop, Text } from 'react-native-svg'
import { Gradient } from '@/design-system/feedback/Gradient'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { fittedSize } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { PercentChip } from './PercentChip'
import { AnimatedCircle } from './PieCurveSection'
import { pointAt } from './pieGeometry'

const WIDTH = deviceWidth * 0.6
const STROKE = 18
const CENTRE = WIDTH / 2
const RADIUS = CENTRE - STROKE
const LENGTH = 2 * Math.PI * RADIUS
const LIGHT = '#FFC837'

const ring = {
  cx: CENTRE,
  cy: CENTRE,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE,
  strokeLinecap: 'round',
  strokeDasharray: [LENGTH, LENGTH],
  rotation: -180,
  originX: CENTRE,
  originY: CENTRE,
} as const

type Props = {
  /** Starts the animation. The chart is empty until then. */
  isEnableAnim: boolean
  totalCorrect?: number
  totalIncorrect?: number
  percent: number
}

/** A half ring whose filled part is the share of correct bills. */
export const HaftPieChart = memo(function HaftPieChart(props: Props) {
  const { isEnableAnim, totalCorrect = 0, totalIncorrect = 0, percent } = props
  useLanguage()
  // The id must be unique: a browser uses the first gradient on the page that has it.
  const gradient = `grad_progress${useId()}`

  const offset = useSharedValue(LENGTH)
  useEffect(() => {
    const target = (LENGTH * (100 - percent / 2)) / 100
    if (isEnableAnim) offset.value = withTiming(target, { duration: 1500, easing: Easing.out(Easing.cubic) })
    return () => {
      offset.value = LENGTH
    }
  }, [offset, isEnableAnim, percent])
  const fill = useAnimatedProps(() => ({
    strokeDashoffset: offset.value,
    strokeOpacity: offset.value < LENGTH ? 1 : 0,
  }))

  // The percentage label follows the end of the filled part.
  const width = useSharedValue(0)
  const height = useSharedValue(0)
  const chip = useAnimatedStyle(() => {
    const [w, h] = [width.value, height.value]
    const angle = 180 + (180 * (LENGTH - offset.value)) / (LENGTH / 2)
    const tip = pointAt(angle, RADIUS, CENTRE)
    const dx = interpolate(angle, [180, 225, 270, 360], [-w - STROKE, -w - STROKE, STROKE / 2, STROKE])
    const dy = interpolate(angle, [180, 270, 360], [STROKE / 2 - h, -h - STROKE, STROKE / 2 - h])
    return { transform: [{ translateX: tip.x + dx }, { translateY: tip.y + dy }] }
  })

  return (
    <View style={styles.chart}>
      <View style={styles.drawing}>
        <Svg width={WIDTH} height={CENTRE + STROKE}>
          {/* The ring is rotated by 180°, so the gradient is mirrored to start at the left. */}
          <LinearGradient id={gradient} x1="1" y1="0" x2="0" y2="0">
            <Stop offset="0" stopColor={LIGHT} />
            <Stop offset="1" stopColor={AppTheme.orange} />
          </LinearGradient>
          <Circle {...ring} stroke={AppTheme.orange_1} strokeDashoffset={LENGTH / 2} />
          <AnimatedCircle {...ring} animatedProps={fill} stroke={`url(#${gradient})`} />
          <Text
            x={CENTRE}
            y={CENTRE - RADIUS / 3}
            textAnchor="middle"
            fill={AppTheme.character_primary}
            fontFamily={FontFamily.semiBold}
            fontSize={fittedSize(FontSize.LS)}
            fontWeight={500}
          >
            {translate('expense.countTotalTrans', { count: totalCorrect })}
          </Text>
        </Svg>
        <Animated.View style={[{ position: 'absolute', top: 0, left: 0 }, chip]}>
          <PercentChip
            percent={percent}
            onLayout={({ nativeEvent }) => {
              width.value = nativeEvent.layout.width
              height.value = nativeEvent.layout.height
            }}
          />
        </Animated.View>
      </View>
      <View style={styles.legend}>
        <Half txTitle="expense.correct" count={totalCorrect} colors={[AppTheme.orange, LIGHT]} />
        <Half
          txTitle="expense.incorrect"
          count={totalIncorrect}
          colors={[AppTheme.orange_1, AppTheme.orange_1]}
        />
      </View>
    </View>
  )
})

const Half = ({ txTitle, count, colors }: { txTitle: TextKey; count: number; colors: string[] }) => (
  <View style={styles.half}>
    <View style={styles.square}>
      <Gradient colors={colors} />
    </View>
    <View>
      <BaseText variant="body1" multilangKey={txTitle} />
      <BaseText multilangKey="expense.countTotalTrans" multilangOptions={{ count }} style={styles.count} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  chart: { gap: Spacing.XXL },
  drawing: { alignSelf: 'center', width: WIDTH },
  legend: { flexDirection: 'row' },
  half: { flex: 1, flexDirection: 'row', gap: Spacing.XS },
  square: { width: 16, height: 16, marginTop: Spacing.XXXS, borderRadius: Radius.XS, overflow: 'hidden' },
  count: { color: AppTheme.character_secondary_2 },
})
