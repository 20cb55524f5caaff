import { htmlEntities } from '@/platform/html-entities'
import type { CommentAttachment } from '../../model/attachments'
import type { FeedComment } from '../../model/FeedComment'
import type { MentionMap } from '../../model/FeedItem'

/** The reply or edit that the composer starts with. */
export interface CommentDraft {
  /** The time at which a reply was started, or the id of the edited comment. */
  id: string
  /** The text with names in place of {{user id}} tokens. */
  message: string
  type: 'Reply' | 'Edit'
  mention?: MentionMap
  attachment?: CommentAttachment
  /** The id of the comment at the root of the thread. */
  parentCommentId?: string
}

type Written = Pick<FeedComment, 'message' | 'mention'>
type Editable = Written & Pick<FeedComment, 'id' | 'attachment' | 'parentCommentId'>

/** Returns the text with names in place of {{user id}} tokens. */
export const withNames = ({ message, mention = {} }: Written) =>
  message.replace(/\{\{([^{}]+)\}\}/g, (token, id: string) =>
    Object.hasOwn(mention, id) ? mention[id].displayName : token,
  )

/** The text of a comment for the clipboard. */
export const copyTextOf = (comment: Written) => htmlEntities.decodeStrictly(withNames(comment))

export const editOf = (comment: Editable): CommentDraft => {
  const { id, mention, attachment, parentCommentId } = comment
  // Lets the user type on after a name.
  const end = mention && Object.keys(mention).length > 0 ? ' ' : ''
  return { id, message: withNames(comment) + end, type: 'Edit', attachment, mention, parentCommentId }
}

/** Replies are one level deep: a reply to a reply belongs to the same root comment. */
export const replyTo = ({ author }: FeedComment, rootId: string): CommentDraft => ({
  id: String(Date.now()),
  message: `${author.displayName} `,
  mention: { [author.userId]: author },
  parentCommentId: rootId,
  type: 'Reply',
})
