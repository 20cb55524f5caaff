import type { TextProps } from 'react-native'

export const longPress = (
  onLongPress: TextProps['onLongPress'],
  onPress: TextProps['onPress'],
): TextProps => ({ onLongPress, onPress })
