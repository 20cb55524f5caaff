import { useEffect } from 'react'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Path as SvgPath } from 'react-native-svg'
import type { Drawing } from './progress'

const AnimatedPath = Animated.createAnimatedComponent(SvgPath)

export const { useProgress, Canvas, Path, MovingPath }: Drawing<SharedValue<number>> = {
  useProgress(target, duration) {
    const progress = useSharedValue(0)
    useEffect(() => {
      progress.value = withTiming(target, { duration, easing: Easing.inOut(Easing.quad) })
    }, [progress, target, duration])
    return progress
  },
  Canvas: (props) => <Svg {...props} />,
  Path: ({ fill = 'none', ...props }) => <SvgPath fill={fill} {...props} />,
  MovingPath: ({ progress, pose, fill = 'none', ...props }) => (
    <AnimatedPath fill={fill} {...props} animatedProps={useAnimatedProps(() => pose(progress.value))} />
  ),
}
