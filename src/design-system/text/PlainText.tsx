import type { ReactNode, Ref } from 'react'
import { Text, type TextProps } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { longPress } from './longPress'

export type PlainTextProps = TextProps & { ref?: Ref<Text> }

const isEmpty = (content: ReactNode): boolean =>
  Array.isArray(content) ? content.every(isEmpty) : !content && content !== 0

/** React Native's `Text` for all texts of the app. The system's font size setting does not scale it. */
export const PlainText = ({ onPress, onLongPress, style, ...rest }: PlainTextProps) => (
  <Text
    {...rest}
    {...longPress(onLongPress, onPress)}
    style={isEmpty(rest.children) ? [styles.empty, style] : style}
    allowFontScaling={false}
  />
)

const styles = StyleSheet.create({
  // Phones would make it as high as a line.
  empty: { height: 0 },
})
