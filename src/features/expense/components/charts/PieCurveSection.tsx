import { useEffect } from 'react'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { Circle } from 'react-native-svg'

export const AnimatedCircle = Animated.createAnimatedComponent(Circle)

type Props = {
  cx: number
  cy: number
  r: number
  /** Once around the circle. */
  arcLength: number
  strokeWidth: number
  color: string
  /** Where it starts, in degrees. */
  rotation: number
  /** Nothing is drawn. */
  minDashOffset: number
  /** All of it is drawn. */
  maxDashOffset: number
}

/** One arc of the donut, which grows from its start. */
export function PieCurveSection(props: Props) {
  const { cx, cy, r, arcLength, strokeWidth, color, rotation, minDashOffset, maxDashOffset } = props
  const offset = useSharedValue(minDashOffset)
  useEffect(() => {
    const growth = { duration: 1000, easing: Easing.out(Easing.cubic) }
    offset.value = withDelay(500, withTiming(maxDashOffset, growth))
    return () => cancelAnimation(offset)
  }, [offset, maxDashOffset])
  const drawn = useAnimatedProps(() => ({
    strokeDashoffset: offset.value,
    // The round ends of an arc without a length would still make a dot.
    strokeOpacity: offset.value < arcLength ? 1 : 0,
  }))
  return (
    <AnimatedCircle
      animatedProps={drawn}
      cx={cx}
      cy={cy}
      r={r}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeDasharray={[arcLength, arcLength]}
      rotation={rotation}
      originX={cx}
      originY={cy}
    />
  )
}
