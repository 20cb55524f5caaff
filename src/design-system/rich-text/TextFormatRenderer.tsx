import { memo, useMemo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { FontFamily, FontSize } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { isUrl } from '@/foundation/helpers/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import { useLanguage } from '@/i18n/useLanguage'
import { formatText } from './formatText'
import type { TextPress } from './layoutHtml'
import { RichBlocks } from './RichBlocks'

export type TextFormatRendererProps = {
  text?: string | null
  /** Shows the whole text. By default a long text is truncated and ends with "see more". */
  isFullDetail?: boolean
  /** Does not convert line feeds to line breaks, for texts that are HTML already. */
  ignoreBreakLineString?: boolean
  /** Truncates a long text at the end of a word. */
  hasWholeWords?: boolean
  /** Hashtags to make pressable, each with its "#". */
  listHashtags?: string[]
  /**
   * False if the text is part of a button: keyboards and screen readers cannot reach a link inside a button.
   */
  hasLinks?: boolean
  style?: StyleProp<TextStyle>
  onPressHashTag?: (hashtag: string) => void
  onSeemore?: () => void
  onPressUserMentioned?: (domain: string) => void
  contentWidth?: number
  numberOfLines?: number
}

function FormattedText(props: TextFormatRendererProps) {
  const { primary } = useTheme()
  const { text, isFullDetail, ignoreBreakLineString, hasWholeWords, listHashtags, hasLinks = true } = props
  const language = useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the translation follows the language
  const blocks = useMemo(
    () =>
      formatText(text, {
        isFullDetail,
        ignoreBreakLineString,
        hasWholeWords,
        listHashtags,
        seeMore: translate('orvex.post.seeMore'),
      }),
    [text, isFullDetail, ignoreBreakLineString, hasWholeWords, listHashtags, language],
  )

  const press = (pressed: TextPress) => {
    if (pressed.kind === 'seeMore') props.onSeemore?.()
    else if (pressed.kind === 'mention') props.onPressUserMentioned?.(pressed.domain)
    else if (isUrl(pressed.href) || /^(?:mailto|tel):/i.test(pressed.href)) openLink(pressed.href)
    else if (pressed.href.includes('#')) props.onPressHashTag?.(pressed.href.slice(pressed.href.indexOf('#')))
  }

  const content = (
    <RichBlocks
      blocks={blocks}
      style={props.style ? [styles.text, props.style] : styles.text}
      linkStyle={{ color: primary }}
      onPress={hasLinks ? press : undefined}
      numberOfLines={props.numberOfLines}
      width={props.contentWidth ?? deviceWidth}
    />
  )
  return isFullDetail || !blocks.length ? content : <View style={styles.truncated}>{content}</View>
}

/** The text of a post, a comment or a description, with its mentions, hashtags and links. */
export const TextFormatRenderer = memo(function TextFormatRenderer(props: TextFormatRendererProps) {
  return (
    <FailureBoundary of={props.text}>
      <FormattedText {...props} />
    </FailureBoundary>
  )
}, isEqual)

const styles = StyleSheet.create({
  text: { fontFamily: FontFamily.regular, fontSize: FontSize.MS, lineHeight: FontSize.XL },
  // Pictures and line breaks do not count as characters, so a truncated text could still fill the whole list.
  // Several screenshots must fit, because nothing offers to show the rest.
  truncated: { maxHeight: 5 * deviceHeight, overflow: 'hidden' },
})
