import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing, variantStyle } from '@/design-system/theme/tokens'
import { formatLinkWithoutTagHtml, formatMentionTextToHTML } from '@/foundation/helpers/richText'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { useStores } from '@/foundation/state/useStores'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import { EmojiReactedList } from '../../../components/reactions/EmojiReactedList'
import type { FeedComment } from '../../../model/FeedComment'
import { AUTHOR_AVATAR_SIZE, DETAIL_MARGIN } from '../../../model/feedLayout'
import { replyTo } from '../../model/commentText'
import { useController } from '../../model/createPostDetail'
import { CommentAttachment } from '../attachment/CommentAttachment'
import { CommentAuthorProfile } from './CommentAuthorProfile'
import { ReactCommentButton } from './ReactCommentButton'
import type { ThreadProps } from './threadTypes'

type Props = ThreadProps & {
  comment: FeedComment
  /** The id of the comment at the root of the thread. For that comment, its own id. */
  rootId: string
}

function messageOf({ message, mention }: FeedComment) {
  const html = formatLinkWithoutTagHtml(message)
  return mention ? formatMentionTextToHTML(html, mention) : html
}

const Message = observer(function Message({
  comment,
  onPressAuthor,
}: Pick<Props, 'comment' | 'onPressAuthor'>) {
  const { isUnfolded, unfold } = useController()
  return (
    <TextFormatRenderer
      text={messageOf(comment)}
      isFullDetail={isUnfolded(comment.id)}
      style={styles.message}
      onPressUserMentioned={onPressAuthor}
      onSeemore={() => unfold(comment.id)}
    />
  )
})

/** The time of a comment, or its status while it is being sent. */
const TimeLabel = observer(function TimeLabel({
  comment,
  currentUserRole,
}: Pick<Props, 'comment' | 'currentUserRole'>) {
  useLanguage()
  useMinuteOfReturn()
  const { selfDomain } = useStores().userStore
  const { status, updatedTime, edited, author } = comment
  const tellsEdit = edited && (author.domain === selfDomain || currentUserRole?.roleId === 'ADMIN')
  const label =
    status === 'Success'
      ? dayjs(updatedTime).fromNow() + (tellsEdit ? ` (${translate('orvex.post.commentEdited')})` : '')
      : status === 'Loading'
        ? `${translate('orvex.post.posting')}...`
        : translate('orvex.post.commentFail')
  return (
    <BaseText textColor={status === 'Failed' ? Colors.red_01 : Colors.grey_04} style={styles.time}>
      {label}
    </BaseText>
  )
})

/** The line below a comment. A reaction re-renders only this line. */
const CommentFooter = observer(function CommentFooter(props: Props) {
  const { comment, rootId, interactionEnabled = true, onPressReactedUsers, onReply } = props
  const controller = useController()
  const reactions = controller.reactionsOf(comment)
  // A comment that is still being sent has no id on the server, so reactions and replies would be lost.
  const canAnswer = interactionEnabled && comment.status === 'Success'
  return (
    <View style={styles.footer}>
      {canAnswer ? (
        <>
          <ReactCommentButton
            emojiReacted={reactions.userReacted}
            onSubmitReaction={(action) => controller.react(comment, action)}
          />
          <Button.Text
            multilangLabel="orvex.post.reply"
            hitSlop={replyReach}
            labelStyle={styles.reply}
            onPress={() => onReply(replyTo(comment, rootId))}
          />
        </>
      ) : null}
      <View style={styles.when}>
        {canAnswer ? <BaseText textColor={Colors.grey_04}>{'• '}</BaseText> : null}
        <TimeLabel comment={comment} currentUserRole={props.currentUserRole} />
      </View>
      {reactions.total ? (
        <Touchable
          testID="comment-reactions"
          hitSlop={summaryReach}
          style={styles.summary}
          onPress={() => onPressReactedUsers(comment.id)}
        >
          <EmojiReactedList reverse data={reactions} />
        </Touchable>
      ) : null}
    </View>
  )
})

/** One comment or reply. */
export const RootComment = memo(function RootComment(props: Props) {
  const { comment, currentUserRole, interactionEnabled, onPressAuthor } = props
  const { author } = comment
  const { toggleText } = useController()
  const openAuthor = () => onPressAuthor(author.domain)
  const openActions = () => {
    keyboard.dismiss()
    showBottomSheet('commentAction', {
      props: { comment: { ...comment, role: currentUserRole?.roleId }, interactionEnabled },
    })
  }
  return (
    <View testID="comment" style={styles.row}>
      <UserAvatar
        pressable
        size={AUTHOR_AVATAR_SIZE}
        source={{ uri: author.avatar }}
        accessibilityLabel={author.displayName}
        onPress={openAuthor}
      />
      <View style={styles.column}>
        <Touchable
          // Not a button, because the text may contain links.
          accessibilityRole="none"
          activeOpacity={0.8}
          testID="comment-bubble"
          style={styles.bubble as StyleProp<ViewStyle>}
          onPress={() => toggleText(comment.id)}
          onLongPress={openActions}
        >
          <CommentAuthorProfile
            author={author}
            role={comment.role}
            isUserWallFeed={props.isUserWallFeed}
            onPress={openAuthor}
            onLongPress={openActions}
          />
          {comment.message ? <Message comment={comment} onPressAuthor={onPressAuthor} /> : null}
        </Touchable>
        <CommentAttachment attachment={comment.attachment} />
        <CommentFooter {...props} />
      </View>
    </View>
  )
}, isEqual)

const replyReach = { top: 10, bottom: 10, left: 4, right: 4 }
const summaryReach = { top: 8, bottom: 8, left: 8 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DETAIL_MARGIN },
  column: { flex: 1 },
  bubble: {
    alignSelf: 'flex-start',
    gap: Spacing.XXS,
    maxWidth: '100%',
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderRadius: Radius.M,
    backgroundColor: Colors.grey_01,
    // A long press opens the menu, which can copy the text.
    ...inBrowser({ userSelect: 'none' }),
  },
  message: variantStyle.body1,
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 20,
    marginTop: Spacing.XXS,
  },
  reply: { ...variantStyle.body2, color: Colors.grey_04 },
  when: { flexDirection: 'row', flexShrink: 1 },
  time: { flexShrink: 1 },
  summary: { marginLeft: 'auto' },
})
