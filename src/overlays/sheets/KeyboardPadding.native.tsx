import type { ViewProps } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'

export type KeyboardPaddingProps = ViewProps & { excludeBottomInset: number }

/** Moves with the keyboard frame by frame. */
export function KeyboardPadding({ excludeBottomInset, style, ...rest }: KeyboardPaddingProps) {
  const height = useGlobalAnimatedKeyboard().height as SharedValue<number>
  const space = useAnimatedStyle(() => ({ paddingBottom: Math.max(height.value - excludeBottomInset, 0) }))
  return <Animated.View {...rest} style={[style, space]} />
}
