import type { CommentAttachment, NetworkAttachment } from './attachments'
import type { FeedPerson, GroupRoleId, MentionMap } from './FeedItem'
import type { ReactionSummary } from './reactions'

/** A comment, or a reply to one. */
export interface FeedComment {
  /** A temporary one while the comment is being sent. */
  id: string
  /** For a comment sent from here: it outlives the temporary id, so that the row stays the same one. */
  key?: string
  feedId: string
  /** Empty or absent unless this is a reply. */
  parentCommentId?: string
  message: string
  updatedTime: number | string
  author: FeedPerson
  attachment?: CommentAttachment
  /** "Failed" after the last attempt to send it. A deleted one keeps its place in the list and is not drawn. */
  status: 'Success' | 'Loading' | 'Failed' | 'Deleted'
  mention?: MentionMap
  totalReply?: number
  totalReaction: ReactionSummary
  edited?: boolean
  admin?: boolean
  role?: GroupRoleId
  /** Whether more replies can be loaded. */
  hasReplyComment?: boolean
  replyComments: FeedComment[]
  /** How many pages of replies are here, and so the next page to ask for. */
  replyCommentPage: number
  /** Whether the server has no comment beyond this one. */
  isLastComment: boolean
  isLoadingReplyComment?: boolean
}

export const isDeleted = ({ status }: FeedComment) => status === 'Deleted'

export type PickedMedia = Pick<NetworkAttachment, 'id' | 'path'> & {
  thumbnail?: string | null
  filename?: string | null
  mime?: string | null
  size?: number | null
  width?: number | null
  height?: number | null
  origin?: string | null
  /** It came with the comment that is being edited. */
  isInitial?: boolean
}

/** What the comment composer hands over. */
export interface CommentContent {
  /** For a new comment the time in milliseconds as text, for an edit the comment's id. */
  id: string
  message: string
  mention?: MentionMap
  /** Empty unless this is a reply. */
  parentCommentId: string
  type: 'Normal' | 'Reply' | 'Edit'
  storage?: PickedMedia[] | null
  gif?: PickedMedia | null
}
