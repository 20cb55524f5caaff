import { htmlEntities } from '@/platform/html-entities'
import type { CommentAttachment } from '../../model/attachments'
import type { FeedComment } from '../../model/FeedComment'
import type { MentionMap } from '../../model/FeedItem'

/** The reply or edit that the composer starts with. */
export interface CommentDraft {
  /** Of a reply the time at which it was begun, of an edit the comment's own id. */
  id: string
  /** With the names of the people mentioned. */
  message: string
  type: 'Reply' | 'Edit'
  mention?: MentionMap
  attachment?: CommentAttachment
  /** The comment at the root of the thread. */
  parentCommentId?: string
}

type Written = Pick<FeedComment, 'message' | 'mention'>
type Editable = Written & Pick<FeedComment, 'id' | 'attachment' | 'parentCommentId'>

const withNames = ({ message, mention = {} }: Written) =>
  message.replace(/\{\{([^{}]+)\}\}/g, (token, id: string) =>
    Object.hasOwn(mention, id) ? mention[id].displayName : token,
  )

/** A comment as it is put on the clipboard. */
export const copyTextOf = (comment: Written) => htmlEntities.decodeStrictly(withNames(comment))

export const editOf = (comment: Editable): CommentDraft => {
  const { id, mention, attachment, parentCommentId } = comment
  // Behind a name somebody types on.
  const end = mention && Object.keys(mention).length > 0 ? ' ' : ''
  return { id, message: withNames(comment) + end, type: 'Edit', attachment, mention, parentCommentId }
}

/** Replies are one level deep: the answer to a reply stands below the same root. */
export const replyTo = ({ author }: FeedComment, rootId: string): CommentDraft => ({
  id: String(Date.now()),
  message: `${author.displayName} `,
  mention: { [author.userId]: author },
  parentCommentId: rootId,
  type: 'Reply',
})
