import type { ReactNode } from 'react'
import { Keyboard, type StyleProp, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native'

/** Closes the keyboard on a tap outside the inputs. */
export const DismissKeyboardView = ({
  children,
  style,
}: {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}) => (
  <TouchableWithoutFeedback accessible={false} onPress={() => Keyboard.dismiss()}>
    <View style={style}>{children}</View>
  </TouchableWithoutFeedback>
)
