import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { FeedComment } from '../../../model/FeedComment'
import { ReplyComment } from './ReplyComment'
import { RootComment } from './RootComment'
import type { ThreadProps } from './threadTypes'

type Props = ThreadProps & {
  data: FeedComment
  onGetReply: (request: { feedId: string; commentId: string; page: number }) => void
}

const appear: Motion = { from: { opacity: 0, y: 16 }, to: { opacity: 1, y: 0 }, delay: 200, duration: 300 }
/** A comment that the user has just sent appears without an animation. */
const atOnce: Motion = { from: {}, to: {}, duration: 0 }

/** A comment with its replies. */
export const UserComment = memo(function UserComment({ data, onGetReply, ...thread }: Props) {
  // Kept for the life of the row, because the list recycles it for other comments, which must not animate
  // again.
  const [motion] = useState(data.key ? atOnce : appear)
  const loadReplies = () => {
    if (data.isLoadingReplyComment) return
    onGetReply({ feedId: thread.feedId, commentId: data.id, page: data.replyCommentPage })
  }
  return (
    <MotionView motion={motion} style={styles.item}>
      <RootComment {...thread} comment={data} rootId={data.id} />
      <ReplyComment {...thread} root={data} onLoadReplies={loadReplies} />
    </MotionView>
  )
}, isEqual)

const styles = StyleSheet.create({ item: { paddingHorizontal: Spacing.L } })
