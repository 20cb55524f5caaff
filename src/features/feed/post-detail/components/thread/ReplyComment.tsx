import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CurveArrow } from '@/design-system/icons/CurveArrow'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { type FeedComment, isDeleted } from '../../../model/FeedComment'
import { AUTHOR_AVATAR_SIZE, DETAIL_MARGIN } from '../../../model/feedLayout'
import { RootComment } from './RootComment'
import type { ThreadProps } from './threadTypes'

type Props = ThreadProps & { root: FeedComment; onLoadReplies: () => void }

const Arrow = () => <CurveArrow width={FontSize.MS} height={FontSize.MS} color={Colors.grey_04} />
const Spinner = () => <LoadingCustom size={FontSize.MS} tintColor={Colors.grey_04} />

/** The replies to a comment, with a button that loads older ones. */
export function ReplyComment({ root, onLoadReplies, ...thread }: Props) {
  const { hasReplyComment, isLoadingReplyComment, replyCommentPage } = root
  const replies = root.replyComments.filter((reply) => !isDeleted(reply))
  if (!hasReplyComment && !replies.length) return null
  return (
    <View style={styles.replies}>
      {hasReplyComment ? (
        <Button.Text
          multilangLabel={replyCommentPage ? 'orvex.showMoreReplies' : 'orvex.showReply'}
          Leading={isLoadingReplyComment ? Spinner : Arrow}
          labelStyle={styles.label}
          style={styles.button}
          onPress={onLoadReplies}
        />
      ) : null}
      {replies.map((reply) => (
        <RootComment key={reply.key ?? reply.id} {...thread} comment={reply} rootId={root.id} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  replies: { gap: FontSize.MS, marginTop: FontSize.MS, marginLeft: AUTHOR_AVATAR_SIZE + DETAIL_MARGIN },
  button: { alignSelf: 'flex-start' },
  label: { color: Colors.grey_04 },
})
