import type { Ref } from 'react'
import { Text, type TextProps } from 'react-native'
import { longPress } from './longPress'

export type PlainTextProps = TextProps & { ref?: Ref<Text> }

/** React Native's `Text` for all texts of the app. The system's font size setting does not scale it. */
export const PlainText = ({ onPress, onLongPress, ...rest }: PlainTextProps) => (
  <Text {...rest} {...longPress(onLongPress, onPress)} allowFontScaling={false} />
)
