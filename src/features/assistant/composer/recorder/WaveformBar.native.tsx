import { useEffect, useState } from 'react'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Colors } from '@/design-system/theme/tokens'
import { barStyle, drawBarMotion, MIN_HEIGHT } from './barMotion'

export function WaveformBar({ index }: { index: number }) {
  const [motion] = useState(() => drawBarMotion(index))
  const height = useSharedValue(MIN_HEIGHT)
  useEffect(() => {
    const rise = withTiming(motion.height, { duration: motion.duration, easing: Easing.inOut(Easing.ease) })
    height.value = withDelay(motion.delay, withRepeat(rise, -1, true))
    return () => cancelAnimation(height)
  }, [height, motion])
  const style = useAnimatedStyle(() => ({ height: height.value }))
  return <Animated.View style={[barStyle, { backgroundColor: Colors.text }, style]} />
}
