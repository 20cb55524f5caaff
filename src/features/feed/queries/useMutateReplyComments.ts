import { useMutation } from '@tanstack/react-query'
import { updateLoadingReplyComment, updateReplyComment } from './feedQueryKeys'
import { fetchCommentPage } from './fetchCommentPage'

export const REPLY_COMMENT_LIMIT = 5

/** `commentId` is the comment replied to, `page` its `replyCommentPage`. */
type ReplyPage = { feedId: string; commentId: string; page: number }

/** Loads the next older replies to a comment. */
export const useMutateReplyComments = () =>
  useMutation({
    // While offline, the request waits for the connection.
    networkMode: 'online',
    onMutate: ({ feedId, commentId }: ReplyPage) => updateLoadingReplyComment(feedId, commentId, true),
    mutationFn: (request: ReplyPage) => fetchCommentPage({ ...request, size: REPLY_COMMENT_LIMIT }),
    // `updateReplyComment` throws for an empty page, which calls `onError`.
    onSuccess: (replies, { feedId, commentId }) => updateReplyComment(feedId, commentId, replies),
    onError: (_, { feedId, commentId }) => updateLoadingReplyComment(feedId, commentId, false),
  })
