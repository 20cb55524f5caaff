import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'
import { KeyboardState, useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'
import type { Riding as RidingType } from './ridingTypes'

const { OPENING, OPEN } = KeyboardState

export const Riding: RidingType = ({
  x = 0,
  y = 0,
  opacity = 1,
  isAboveKeyboard = false,
  style,
  children,
}) => {
  const keyboard = useGlobalAnimatedKeyboard()
  const height = keyboard.height as SharedValue<number>
  const state = keyboard.state as SharedValue<KeyboardState>
  const progress = useDerivedValue(() => withTiming(state.value === OPENING || state.value === OPEN ? 1 : 0))
  const pose = useAnimatedStyle(() => {
    const lift = isAboveKeyboard ? height.value : 0
    return {
      opacity: 1 + (opacity - 1) * progress.value,
      transform: [{ translateX: x * progress.value }, { translateY: (y - lift) * progress.value }],
    }
  })
  return <Animated.View style={[style, pose]}>{children}</Animated.View>
}
