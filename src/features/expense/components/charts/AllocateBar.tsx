import { type Ref, useCallback, useEffect, useImperativeHandle } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { CHIP_OPACITY, PercentChip } from './PercentChip'

const POINTER_WIDTH = 8 * Math.SQRT2
const POINTER_HEIGHT = POINTER_WIDTH / 2
const TIP = `${POINTER_HEIGHT} ${POINTER_HEIGHT}`

export type AllocateBarRef = { startAnimation(): void }
type Props = {
  ref?: Ref<AllocateBarRef>
  color: string
  percent: number
  isAutoProcessAnimation?: boolean
  onCompletedAnim?: () => void
}

/** One segment of the chart's bar. It slides in from the left, then its percentage appears above it. */
export function AllocateBar({ ref, color, percent, isAutoProcessAnimation = true, onCompletedAnim }: Props) {
  /** The part of the bar that is outside its track and therefore clipped: 1 is hidden, 0 is fully visible. */
  const hidden = useSharedValue(1)
  const bubble = useSharedValue(0)

  const startAnimation = useCallback(() => {
    const slide = withTiming(0, { duration: 1000 }, (hasEnded) => {
      if (!hasEnded) return
      if (onCompletedAnim) scheduleOnRN(onCompletedAnim)
      bubble.value = withTiming(1)
    })
    hidden.value = withSequence(withTiming(1, { duration: 0 }), slide)
  }, [hidden, bubble, onCompletedAnim])
  useImperativeHandle(ref, () => ({ startAnimation }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback must not restart the animation
  useEffect(() => {
    if (isAutoProcessAnimation) startAnimation()
  }, [isAutoProcessAnimation])

  const barStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${-100 * hidden.value}%` }] }))
  const bubbleStyle = useAnimatedStyle(() => ({ opacity: bubble.value }))
  return (
    <View style={[styles.segment, { flexGrow: percent }]}>
      <Animated.View style={[styles.bubble, bubbleStyle]}>
        <View>
          <PercentChip percent={percent} />
        </View>
        <Svg width={POINTER_WIDTH} height={POINTER_HEIGHT}>
          <Path
            d={`M0 0C${TIP} ${TIP} ${POINTER_WIDTH} 0Z`}
            fill={AppTheme.neutral_13}
            fillOpacity={CHIP_OPACITY}
          />
        </Svg>
      </Animated.View>
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { backgroundColor: color }, barStyle]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  segment: { flexBasis: 0, minWidth: 0, alignItems: 'center', gap: Spacing.XS },
  bubble: { width: 200, alignItems: 'center' },
  bar: { flex: 1, borderRadius: 50 },
  track: { alignSelf: 'stretch', height: Spacing.M, borderRadius: 50, overflow: 'hidden' },
})
