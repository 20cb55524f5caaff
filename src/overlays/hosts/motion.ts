import { Animated, Easing, Platform } from 'react-native'

// The style engine's build step replaces `Animated` where it is imported from react-native, and would then
// write a new style rule for every frame. A re-export is left alone. Views of this form take plain styles.
export { Animated, Easing } from 'react-native'

/** Phones move these values without the script thread. */
export const nativeDriver = Platform.OS !== 'web'

const settle = Easing.bezier(0.22, 1, 0.36, 1)
const leave = Easing.bezier(0.4, 0, 0.7, 0.4)

const timing =
  (easing: (value: number) => number, duration: number) => (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver, isInteraction: false })

/** Something comes in and settles. */
export const slideIn = timing(settle, 320)
/** Something goes, quicker than it came. */
export const slideOut = timing(leave, 200)
export const fadeIn = timing(Easing.out(Easing.quad), 180)
export const fadeOut = timing(Easing.in(Easing.quad), 150)
/** Released before it was pulled far enough. */
export const springBack = (value: Animated.Value) =>
  Animated.spring(value, {
    toValue: 0,
    damping: 12,
    stiffness: 140,
    mass: 0.7,
    useNativeDriver: nativeDriver,
    isInteraction: false,
  })
