import type { CommentAttachment, NetworkAttachment } from './attachments'
import type { FeedPerson, GroupRoleId, MentionMap } from './FeedItem'
import type { ReactionSummary } from './reactions'

/** A comment, or a reply to one. */
export interface FeedComment {
  /** A temporary id while the comment is being sent. */
  id: string
  /**
   * Defined for a comment sent from this device. It does not change when the server assigns an id, so that
   * the row stays mounted.
   */
  key?: string
  feedId: string
  /** Empty or absent unless this is a reply. */
  parentCommentId?: string
  message: string
  updatedTime: number | string
  author: FeedPerson
  attachment?: CommentAttachment
  /**
   * "Failed" after the last attempt to send the comment. A deleted comment stays in the list but is not
   * rendered.
   */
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
  /** The number of loaded pages of replies, which is also the index of the next one. */
  replyCommentPage: number
  /** True on the last comment of a page if the server has no further pages. */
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
  /** The file belongs to the comment that is being edited. */
  isInitial?: boolean
}

/** The content of a comment as submitted by the composer. */
export interface CommentContent {
  /** The current time in milliseconds for a new comment, the comment's id for an edit. */
  id: string
  message: string
  mention?: MentionMap
  /** Empty unless this is a reply. */
  parentCommentId: string
  type: 'Normal' | 'Reply' | 'Edit'
  storage?: PickedMedia[] | null
  gif?: PickedMedia | null
}
