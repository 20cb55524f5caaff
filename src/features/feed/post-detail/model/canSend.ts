import { truncateWhiteSpace } from '@/foundation/helpers/plainText'
import type { CommentDraft } from './commentText'

export type WrittenComment = {
  initialComment?: Pick<CommentDraft, 'message'>
  /** The text with a {{user id}} token for each mention. */
  message: string
  storageMedias: readonly unknown[]
  gif?: unknown
}

/**
 * Tells whether the comment can be sent. A new comment that starts with "@" cannot: the user was searching
 * for a colleague and has not chosen one.
 */
export function canSend({ initialComment, message, storageMedias, gif }: WrittenComment) {
  const text = truncateWhiteSpace(message)
  if (initialComment && text && text !== truncateWhiteSpace(initialComment.message)) return true
  return !message.startsWith('@') && (text !== '' || storageMedias.length > 0 || !!gif)
}
