import type { GroupRole } from '../../../model/FeedItem'
import type { CommentDraft } from '../../model/commentText'

/** What every comment of a post is drawn with. It stays the same while the post does. */
export type ThreadProps = {
  feedId: string
  /** The reader's, in the post's group. */
  currentUserRole?: GroupRole
  /** Whether the reader may react and reply. */
  interactionEnabled?: boolean
  isUserWallFeed: boolean
  onPressAuthor: (domain: string) => void
  onPressReactedUsers: (commentId: string) => void
  onReply: (reply: CommentDraft) => void
}
