import { memo } from 'react'
import isEqual from 'react-fast-compare'
import type { TextKey } from '@/i18n/textKeys'
import { MultilangText } from './MultilangText'
import { PlainText, type PlainTextProps } from './PlainText'
import { type TextFontStyle, type TextStatus, type TextVariant, textStyle } from './textStyle'
import type { MultilangOptions } from './translate'

export type { TextFontStyle, TextStatus, TextVariant }

export type BaseTextProps = PlainTextProps & {
  variant?: TextVariant
  status?: TextStatus
  fontStyle?: TextFontStyle
  /** Wins over `status`. */
  textColor?: string | null
  /** Translation key of the text to show in place of the children. */
  multilangKey?: TextKey | null
  multilangOptions?: MultilangOptions
}

/** The app's text element. */
export const BaseText = memo(function BaseText({
  variant = 'body2',
  status = 'normal',
  fontStyle = 'regular',
  textColor,
  style,
  multilangKey,
  multilangOptions,
  children,
  ...rest
}: BaseTextProps) {
  const look = textStyle(variant, fontStyle, status, textColor)
  const composed = style ? [look, style] : look

  if (multilangKey) {
    return (
      <MultilangText
        {...rest}
        multilangKey={multilangKey}
        multilangOptions={multilangOptions}
        style={composed}
      />
    )
  }
  // Called as a function: a screen has hundreds of texts, and each component instance costs time.
  return PlainText({ ...rest, style: composed, children })
}, isEqual)
