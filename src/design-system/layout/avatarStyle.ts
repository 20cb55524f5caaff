import type { ViewStyle } from 'react-native'
import { Colors } from '@/design-system/theme/tokens'

/** The disc behind a portrait, so that a missing or transparent picture still shows a shape. */
export const avatarStyle = (size?: number, borderRadius = size ? size / 2 : 10): ViewStyle => ({
  width: size,
  height: size,
  borderRadius,
  backgroundColor: Colors.white_03,
  borderWidth: 1,
  borderColor: Colors.white_03,
})
