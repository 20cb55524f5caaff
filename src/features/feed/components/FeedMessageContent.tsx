import { memo, useMemo, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { formatMentionTextToHTML } from '@/foundation/helpers/richText'
import type { FeedItem } from '../model/FeedItem'
import { useQueryFeedTextualContent } from '../queries/useQueryFeedTextualContent'
import { feedStyles } from './feedStyles'

export type FeedMessageContentProps = {
  feedId: string
  multilangContent: FeedItem['multilangContent']
  /** The language the reader chose. */
  currentLang?: FeedItem['defaultLang']
  defaultLang: FeedItem['defaultLang']
  mentionData?: FeedItem['mention']
  /** Of the default language. */
  hashTags?: string[]
  /** In a list: the text is cut, and a press on it opens the post. */
  isShowOnNewsFeed?: boolean
  /** Offers translations. */
  isShowAttachment?: boolean
  onPressHashTag?: (hashtag: string) => void
  onPressUserMentioned?: (domain: string) => void
  onSeePostDetail?: () => void
  onChangeLanguage?: () => void
}

/** A post's text in the language that was asked for. The earlier text stays until that one is there. */
function useMessage(props: FeedMessageContentProps) {
  const { feedId, multilangContent, currentLang, defaultLang } = props
  const { data, isLoading } = useQueryFeedTextualContent({
    feedId,
    multilangContent,
    currentLang,
    defaultLang,
  })
  const kept = useRef({ feedId, text: '' })
  if (kept.current.feedId !== feedId) kept.current = { feedId, text: '' }
  if (data && !isLoading) kept.current.text = data
  return { text: data ?? kept.current.text, isLoading, isPending: data === undefined }
}

type ToggleProps = { isLoading: boolean; disabled: boolean; onPress?: () => void }

/** The same on every post, and so not drawn again when a list gives the row another one. */
const TranslationToggle = memo(function TranslationToggle({ isLoading, disabled, onPress }: ToggleProps) {
  return (
    <Touchable
      hitSlop={8}
      testID="post-translate"
      disabled={disabled}
      style={styles.toggle}
      onPress={onPress}
    >
      {isLoading ? <LoadingCustom size={15} tintColor={Colors.grey_05} /> : null}
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey={isLoading ? 'orvex.post.translating' : 'orvex.post.seeTranslation'}
      />
    </Touchable>
  )
})

/** The text of a post, with the way to its translations. */
export const FeedMessageContent = memo(function FeedMessageContent(props: FeedMessageContentProps) {
  const { mentionData, isShowOnNewsFeed = false, onSeePostDetail } = props
  const { text, isLoading, isPending } = useMessage(props)
  const html = useMemo(
    () => (mentionData ? formatMentionTextToHTML(text, mentionData) : text),
    [text, mentionData],
  )
  const message = (
    <TextFormatRenderer
      text={html}
      isFullDetail={!isShowOnNewsFeed}
      listHashtags={props.hashTags ?? NO_HASHTAGS}
      style={feedStyles.message}
      contentWidth={deviceWidth - 2 * Spacing.L}
      onPressHashTag={props.onPressHashTag}
      onPressUserMentioned={props.onPressUserMentioned}
      onSeemore={onSeePostDetail}
    />
  )
  return (
    <View style={feedStyles.inset}>
      {props.isShowAttachment ? (
        <TranslationToggle isLoading={isLoading} disabled={isPending} onPress={props.onChangeLanguage} />
      ) : null}
      {isShowOnNewsFeed ? (
        <Touchable
          // Its links are buttons of their own.
          accessibilityRole="none"
          hitSlop={textReach}
          testID="post-text"
          onPress={onSeePostDetail}
        >
          {message}
        </Touchable>
      ) : (
        // A button that is switched off would switch off the links in it for screen readers.
        <View testID="post-text">{message}</View>
      )}
    </View>
  )
})

const NO_HASHTAGS: string[] = []
const textReach = { bottom: 10 }

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.XXS,
    marginBottom: Spacing.XXS,
  },
})
