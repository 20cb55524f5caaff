import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, Spacing, variantStyle } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { openOutside } from '@/overlays/files/openOutside'

type Content = string | number | string[] | null

export type TileTextProps = {
  /** Shown as a heading if `content` is undefined, and hidden if `content` is empty. */
  title?: string
  /** Takes precedence over `title`. */
  txTitle?: TextKey
  content?: Content
  alignRight?: boolean
  numberOfLines?: number
  color?: string
  /** Makes the content pressable: calls `onPress`, or else opens the content as a URL. */
  link?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The maximum number of lines of a request's title. Leaves space for the request's number after long names.
 */
export const GREETING_LINES = 4

/** More than ten line breaks in a row. Thousands would push away all requests below. */
const MANY_BREAKS = /\n(?:[^\S\n]*\n){10,}/g

const textOf = (content: Content | undefined) =>
  (Array.isArray(content) ? content.join('\n') : String(content || ''))
    .trim()
    .replace(MANY_BREAKS, '\n'.repeat(10))

/** A label with a text below it. */
export function TileText(props: TileTextProps) {
  const { title, txTitle, content, alignRight, numberOfLines, color, link, onPress, style } = props
  const { primary_5 } = useTheme()
  const align = alignRight ? tileStyles.right : undefined
  const text = textOf(content)
  const hasTitle = (txTitle ?? title) && (text || content === undefined || Array.isArray(content))
  if (!text && !hasTitle) return null

  const body = text ? (
    <BaseText
      variant="subtitle2"
      numberOfLines={numberOfLines ?? (hasTitle ? undefined : GREETING_LINES)}
      textColor={color ?? (link ? primary_5 : AppTheme.neutral_9)}
      style={align}
    >
      {text}
    </BaseText>
  ) : null
  return (
    <View style={style}>
      {hasTitle ? (
        <BaseText multilangKey={txTitle} style={[tileStyles.heading, align]}>
          {title}
        </BaseText>
      ) : null}
      {link && body ? (
        <Touchable accessibilityRole="link" onPress={onPress ?? (() => void openOutside(text))}>
          {body}
        </Touchable>
      ) : (
        body
      )}
    </View>
  )
}

export const tileStyles = StyleSheet.create({
  heading: { color: AppTheme.neutral_7, marginBottom: Spacing.XXXS },
  right: { textAlign: 'right' },
  /** For requests with a highlighted title. */
  title: { ...variantStyle.body1, fontFamily: FontFamily.semiBold, fontWeight: '600' },
})
