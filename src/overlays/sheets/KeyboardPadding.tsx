import { View, type ViewProps } from 'react-native'
import { useKeyboardHeight } from '../hosts/useKeyboardHeight'

export type KeyboardPaddingProps = ViewProps & { excludeBottomInset: number }

/** Keeps as much space below its content as the keyboard covers. */
export function KeyboardPadding({ excludeBottomInset, style, ...rest }: KeyboardPaddingProps) {
  const space = Math.max(useKeyboardHeight() - excludeBottomInset, 0)
  return <View {...rest} style={[style, space > 0 && { paddingBottom: space }]} />
}
