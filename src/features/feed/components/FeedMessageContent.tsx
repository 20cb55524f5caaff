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
  /** The language chosen by the user. */
  currentLang?: FeedItem['defaultLang']
  defaultLang: FeedItem['defaultLang']
  mentionData?: FeedItem['mention']
  /** The hashtags of the text in the default language. */
  hashTags?: string[]
  /** The post is in a list, where its text is truncated and a press on it opens the post. */
  isShowOnNewsFeed?: boolean
  /** Shows the button for translations. */
  isShowAttachment?: boolean
  onPressHashTag?: (hashtag: string) => void
  onPressUserMentioned?: (domain: string) => void
  onSeePostDetail?: () => void
  onChangeLanguage?: () => void
}

/**
 * Returns the text of a post in the requested language. The previous text stays until the new one has loaded.
 */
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

/** Memoised: looks the same on every post, so it need not re-render when a list recycles the row. */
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

/** The text of a post, with a button for translations. */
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
          // Not a button, because the text may contain links.
          accessibilityRole="none"
          hitSlop={textReach}
          testID="post-text"
          onPress={onSeePostDetail}
        >
          {message}
        </Touchable>
      ) : (
        // Not a disabled button, which would disable its links for screen readers.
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
