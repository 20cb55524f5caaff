import type { RefObject } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Colors } from '@/design-system/theme/tokens'
import { AreaBeside } from '../hosts/AreaBeside'

type Props = {
  /** Position and size, from the sheet component. */
  style?: StyleProp<ViewStyle>
  /** Position of the sheet: -1 is closed, 0 is its first snap point. */
  animatedIndex: SharedValue<number>
  /** Called before the sheet is dismissed. */
  onPressBackdrop?: () => void
  targetRef: RefObject<{ dismiss(): void } | null>
}

/** Backdrop of one sheet in a stack: a press dismisses that sheet only. */
export function CustomBackdropSheet({ style, animatedIndex, onPressBackdrop, targetRef }: Props) {
  const opacity = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(animatedIndex.value + 1, 0), 1) }))
  const dismiss = () => {
    onPressBackdrop?.()
    targetRef.current?.dismiss()
  }
  return (
    <Animated.View style={[style, { backgroundColor: Colors.blur_background }, opacity]}>
      <AreaBeside style={{ flex: 1 }} onPress={dismiss} />
    </Animated.View>
  )
}
