import type { Ref } from 'react'
import { Text, type TextProps } from 'react-native'
import { longPress } from './longPress'

export type PlainTextProps = TextProps & { ref?: Ref<Text> }

/** The platform's text element as all app texts use it: the system's font-size setting does not scale it. */
export const PlainText = ({ onPress, onLongPress, ...rest }: PlainTextProps) => (
  <Text {...rest} {...longPress(onLongPress, onPress)} allowFontScaling={false} />
)
