import { View, type ViewProps } from 'react-native'

/**
 * Closes the keyboard on a tap outside the inputs. A browser does this by itself; handling the click here
 * would also take the focus from an input that was just clicked.
 */
export const DismissKeyboardView = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <View style={style}>{children}</View>
)
