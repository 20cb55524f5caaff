import { type ComponentType, Fragment, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, variantStyle } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { highlightPieces } from './highlightPieces'
import { PlainText } from './PlainText'
import { type MultilangOptions, translate } from './translate'

export type TextHighlighterProps = {
  /** The sentence; wins over `txKey`, the empty text included. */
  text?: string | null
  txKey?: TextKey
  tOption?: MultilangOptions
  boldWords: string[]
  highlightStyle?: StyleProp<TextStyle>
  /** Of the whole sentence, the highlighted words included. */
  style?: StyleProp<TextStyle>
  /** False takes the words as search patterns. */
  autoEscape?: boolean
  /** Draws each highlighted piece in place of the styled text. */
  highlightComponent?: ComponentType<{ children: ReactNode }>
  numberOfLines?: number
}

/** A sentence in which given words stand out. */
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
        if (!piece.highlighted) return <Fragment key={index}>{piece.text}</Fragment>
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
