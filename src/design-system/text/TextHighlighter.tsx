import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, variantStyle } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { highlightPieces } from './highlightPieces'
import { PlainText } from './PlainText'
import { type MultilangOptions, translate } from './translate'

export type TextHighlighterProps = {
  /** The text to show. Takes precedence over `txKey`, even when empty. */
  text?: string | null
  txKey?: TextKey
  tOption?: MultilangOptions
  boldWords: string[]
  highlightStyle?: StyleProp<TextStyle>
  /** Applies to the whole text, including the highlighted words. */
  style?: StyleProp<TextStyle>
  /** False: `boldWords` are regular expressions. */
  autoEscape?: boolean
  /** Renders each highlighted word, in place of the default bold text. */
  highlightComponent?: ComponentType<{ children: ReactNode }>
  numberOfLines?: number
}

/** A text with the given words highlighted. */
export function TextHighlighter({
  text,
  txKey,
  tOption,
  boldWords,
  highlightStyle,
  style,
  autoEscape = true,
  highlightComponent: Highlight,
  numberOfLines,
}: TextHighlighterProps) {
  useLanguage()
  const sentence = text ?? (txKey ? translate(txKey, tOption) : '')
  return (
    <PlainText numberOfLines={numberOfLines} style={[styles.base, style]}>
      {highlightPieces(sentence, boldWords, autoEscape).map((piece, index) => {
        if (!piece.highlighted) return piece.text
        if (Highlight) return <Highlight key={index}>{piece.text}</Highlight>
        return (
          <PlainText key={index} style={[styles.highlight, style, highlightStyle]}>
            {piece.text}
          </PlainText>
        )
      })}
    </PlainText>
  )
}

const styles = StyleSheet.create({
  base: { ...variantStyle.body1, color: Colors.text, fontFamily: FontFamily.regular },
  highlight: {
    ...variantStyle.body1,
    color: Colors.text,
    fontFamily: FontFamily.semiBold,
    lineHeight: FontSize.XL,
  },
})
