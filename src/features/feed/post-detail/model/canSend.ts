import { truncateWhiteSpace } from '@/foundation/helpers/plainText'
import type { CommentDraft } from './commentText'

export type WrittenComment = {
  initialComment?: Pick<CommentDraft, 'message'>
  /** With a {{user id}} token for each person. */
  message: string
  storageMedias: readonly unknown[]
  gif?: unknown
}

/** Whether there is something to send. An "@" at the start of a new comment looks for a person who was never chosen. */
export function canSend({ initialComment, message, storageMedias, gif }: WrittenComment) {
  const text = truncateWhiteSpace(message)
  if (initialComment && text && text !== truncateWhiteSpace(initialComment.message)) return true
  return !message.startsWith('@') && (text !== '' || storageMedias.length > 0 || !!gif)
}
