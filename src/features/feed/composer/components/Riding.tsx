import { View } from 'react-native'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { useKeyboardHeight } from '@/overlays/hosts/useKeyboardHeight'
import type { Riding as RidingType } from './ridingTypes'

export const Riding: RidingType = ({
  x = 0,
  y = 0,
  opacity = 1,
  isAboveKeyboard = false,
  style,
  children,
}) => {
  const keyboard = useKeyboardHeight()
  const lift = isAboveKeyboard ? keyboard : 0
  const pose = { opacity, transform: [{ translateX: x }, { translateY: y - lift }] }
  return <View style={[styles.moving, style, keyboard > 0 && pose]}>{children}</View>
}

const styles = StyleSheet.create({
  moving: inBrowser({ transition: 'transform 300ms, opacity 300ms' }),
})
