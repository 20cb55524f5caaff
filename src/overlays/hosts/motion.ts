import { Animated, Easing, Platform } from 'react-native'

/** On phones these animations run natively, without the JavaScript thread. */
export const nativeDriver = Platform.OS !== 'web'

const settle = Easing.bezier(0.22, 1, 0.36, 1)
const leave = Easing.bezier(0.4, 0, 0.7, 0.4)

const timing =
  (easing: (value: number) => number, duration: number) => (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver, isInteraction: false })

export const slideIn = timing(settle, 320)
export const slideOut = timing(leave, 200)
export const fadeIn = timing(Easing.out(Easing.quad), 180)
export const fadeOut = timing(Easing.in(Easing.quad), 150)
/** For a sheet that was released before it was pulled far enough to close. */
export const springBack = (value: Animated.Value) =>
  Animated.spring(value, {
    toValue: 0,
    damping: 12,
    stiffness: 140,
    mass: 0.7,
    useNativeDriver: nativeDriver,
    isInteraction: false,
  })
