import type { GroupRole } from '../../../model/FeedItem'
import type { CommentDraft } from '../../model/commentText'

/** The props that all comments of a post share. They only change with the post. */
export type ThreadProps = {
  feedId: string
  /** The user's role in the post's group. */
  currentUserRole?: GroupRole
  /** Whether the user may react and reply. */
  interactionEnabled?: boolean
  isUserWallFeed: boolean
  onPressAuthor: (domain: string) => void
  onPressReactedUsers: (commentId: string) => void
  onReply: (reply: CommentDraft) => void
}
