import { useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** A rich text that expands or collapses with each tap. */
export function FoldedText({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <Touchable accessibilityRole="none" activeOpacity={1} onPress={() => setIsOpen(!isOpen)}>
      <TextFormatRenderer
        text={text}
        hasWholeWords
        isFullDetail={isOpen}
        onSeemore={() => setIsOpen(true)}
        contentWidth={deviceWidth - 2 * Spacing.L}
        style={style}
      />
    </Touchable>
  )
}
