import type { CommentListParams } from '../api/FeedApi'
import { askFeed } from '../services/askFeed'
import { countDeleted } from './feedQueryKeys'

/**
 * Loads a page of comments, or of replies to one of them. Deletions shift the server's pages: for every
 * deleted comment, an older one has moved into a page that is already loaded. Such pages are loaded again.
 */
export async function fetchCommentPage(request: CommentListParams) {
  const { feedId, commentId, page, size } = request
  const first = Math.max(0, page - Math.ceil(countDeleted(feedId, commentId) / size))
  const olderFirst = Array.from({ length: page - first + 1 }, (_, index) => page - index)
  const pages = await Promise.all(
    olderFirst.map((number) => askFeed.getCommentList({ ...request, page: number })),
  )
  const comments = pages.flat()
  const isEnd = comments.some(({ isLastComment }) => isLastComment)
  return comments.map((comment, index) => ({
    ...comment,
    isLastComment: isEnd && index === comments.length - 1,
  }))
}
