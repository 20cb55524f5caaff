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
  /** The circumference of the whole circle. */
  arcLength: number
  strokeWidth: number
  color: string
  /** The start angle of the arc, in degrees. */
  rotation: number
  /** The dash offset at which nothing of the arc is visible. */
  minDashOffset: number
  /** The dash offset at which the whole arc is visible. */
  maxDashOffset: number
}

/** One arc of the ring chart. It grows from its start angle. */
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
    // The round line caps of an arc without length would be visible as a dot.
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
