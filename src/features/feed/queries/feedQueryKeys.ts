import { createQueryKeys } from '@/foundation/query/createQueryKeys'
import { changePages, changeRow, type PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { type FeedComment, isDeleted } from '../model/FeedComment'
import type { FeedItem } from '../model/FeedItem'
import { changePost } from './cachedPosts'

export const feedQueryKeys = createQueryKeys('Feed', {
  news: null,
  detail: (postId: string) => ({ queryKey: [postId], contextQueries: { comments: null } }),
  textualContent: (postId: string, language: string, defaultLanguage: string) => [
    postId,
    language,
    defaultLanguage,
  ],
  listUsersReaction: (postId: string, commentId?: string, reactionId?: string) =>
    reactionId ? [postId, commentId, reactionId] : [postId, commentId],
  unsentComment: (postId: string) => [postId],
})

// The functions below update the cache after an action of the user, without another request. None creates a
// cache entry.

/** The fields of a comment that an edit changes. */
type CommentChange = Pick<FeedComment, 'feedId' | 'message' | 'mention' | 'attachment'> & {
  commentId: string
  parentCommentId?: string
}

/** Also changes a response in flight that is older than the connection. */
export const updateFeedDetailConnection = (postId: string, interactionEnabled: boolean) =>
  changePost(postId, () => ({ interactionEnabled }))

/**
 * Adds a new post at the top. Each page passes its last post on to the next page, and the very last post is
 * dropped. So the pages keep their lengths, and the next request has the right offset.
 */
export const updateNewsFeedOnTop = (post: FeedItem) =>
  void queryClient.setQueryData<PagedList<FeedItem>>(feedQueryKeys.news.queryKey, (list) => {
    let carried = post
    return (
      list &&
      changePages(list, (page) => {
        const last = page.at(-1)
        if (!last) return page
        const shifted = [carried, ...page.slice(0, -1)]
        carried = last
        return shifted
      })
    )
  })

type CommentPages = PagedList<FeedComment>

const NO_COMMENTS: CommentPages = { pages: [[]], pageParams: [0] }

function changeComments(postId: string, change: (list: CommentPages) => CommentPages | undefined) {
  const { queryKey } = feedQueryKeys.detail(postId)._ctx.comments
  const query = queryClient.getQueryCache().find<CommentPages>({ queryKey, exact: true })
  // If the comments failed to load, they are requested again, because a new comment needs a list to appear
  // in.
  const isAwaited =
    query?.state.fetchStatus === 'fetching' || (query?.state.status === 'error' && !query.state.data)
  const apply = () =>
    void queryClient.setQueryData<CommentPages>(queryKey, (list) => {
      // Shows a new comment even before the first page has loaded.
      const known = list ?? (isAwaited ? NO_COMMENTS : undefined)
      return known && change(known)
    })
  apply()
  // The response in flight is older than the change, so the change is applied again.
  if (isAwaited) query?.fetch().then(apply, () => undefined)
}

const changeComment = (postId: string, commentId: string, change: (comment: FeedComment) => FeedComment) =>
  changeComments(postId, (list) => changeRow(list, commentId, change))

const changeReply = (
  postId: string,
  parentId: string,
  replyId: string,
  change: (reply: FeedComment) => FeedComment,
) =>
  changeComment(postId, parentId, (parent) => ({
    ...parent,
    replyComments: parent.replyComments.map((reply) => (reply.id === replyId ? change(reply) : reply)),
  }))

const toEdited =
  ({ message, mention, attachment }: CommentChange) =>
  (comment: FeedComment): FeedComment => ({ ...comment, message, mention, attachment, edited: true })

/** The first page holds the newest comments. */
const append = (list: CommentPages, comment: FeedComment) =>
  changePages(list, (page, index) => (index === 0 ? [...page, comment] : page))

export const addNewComment = (comment: FeedComment) =>
  changeComments(comment.feedId, (list) => append(list, comment))

/** Replaces the comment being sent with the stored one, and raises the comment count. */
export function updateNewCommentStatus(comment: FeedComment, temporaryId: string) {
  const { feedId } = comment
  changeComments(feedId, (list) => {
    const isShown = (id: string) => list.pages.some((page) => page.some((each) => each.id === id))
    if (isShown(temporaryId)) return changeRow(list, temporaryId, () => comment)
    // The post was closed and opened again while the comment was being sent.
    return isShown(comment.id) ? undefined : append(list, comment)
  })
  changePost(feedId, ({ totalComment }) => ({ totalComment: totalComment + 1 }))
}

export const addNewReplyComment = (reply: FeedComment) =>
  changeComment(reply.feedId, reply.parentCommentId ?? '', (parent) => ({
    ...parent,
    replyComments: [...parent.replyComments, reply],
  }))

export const updateNewReplyCommentStatus = (temporaryId: string, parentId: string, reply: FeedComment) =>
  changeReply(reply.feedId, parentId, temporaryId, () => reply)

/** Marks a comment or reply as failed. It stays in its place. */
export function updateFailedComment(postId: string, temporaryId: string, parentId?: string) {
  const fail = (comment: FeedComment): FeedComment => ({ ...comment, status: 'Failed' })
  if (parentId) changeReply(postId, parentId, temporaryId, fail)
  else changeComment(postId, temporaryId, fail)
}

export const updateLoadingReplyComment = (postId: string, commentId: string, isLoading: boolean) =>
  changeComment(postId, commentId, (comment) => ({ ...comment, isLoadingReplyComment: isLoading }))

/** Adds a page of older replies before the loaded ones. Throws if the page is empty. */
export function updateReplyComment(postId: string, commentId: string, replies: FeedComment[]) {
  const last = replies.at(-1)
  if (!last) throw new Error('No replies to add')
  changeComment(postId, commentId, (comment) => {
    const shown = new Set(comment.replyComments.map(({ id }) => id))
    return {
      ...comment,
      replyComments: [...replies.filter(({ id }) => !shown.has(id)), ...comment.replyComments],
      replyCommentPage: comment.replyCommentPage + 1,
      hasReplyComment: !last.isLastComment,
      isLoadingReplyComment: false,
    }
  })
}

export const editComment = (edit: CommentChange) => changeComment(edit.feedId, edit.commentId, toEdited(edit))

export const editReplyComment = (edit: CommentChange) =>
  changeReply(edit.feedId, edit.parentCommentId ?? '', edit.commentId, toEdited(edit))

const toDeleted = (comment: FeedComment): FeedComment => ({ ...comment, status: 'Deleted' })

/** Marks a comment as deleted, and lowers the comment count, which does not include replies. */
export function deleteComment(commentId: string, postId: string) {
  const loaded = cachedThread(postId)
  const isShown = loaded.some((comment) => comment.id === commentId && !isDeleted(comment))
  // The count is already right: the comment was deleted twice, or the post was opened again meanwhile.
  if (loaded.length > 0 && !isShown) return
  changeComment(postId, commentId, toDeleted)
  changePost(postId, ({ totalComment }) => ({ totalComment: Math.max(0, totalComment - 1) }))
}

export const deleteReplyComment = (replyId: string, parentId: string, postId: string) =>
  changeComment(postId, parentId, (parent) => {
    const replyComments = parent.replyComments.map((reply) =>
      reply.id === replyId ? toDeleted(reply) : reply,
    )
    // The user may have written and deleted a reply without loading the older ones, which must stay
    // available.
    const isUnopened = !parent.replyCommentPage && !!parent.totalReply
    const hasReplyComment = parent.hasReplyComment && (isUnopened || !replyComments.every(isDeleted))
    return { ...parent, replyComments, hasReplyComment }
  })

/** Returns the loaded comments of a post, or the loaded replies to one of them. */
export function cachedThread(postId: string, parentId?: string) {
  const { queryKey } = feedQueryKeys.detail(postId)._ctx.comments
  const comments = queryClient.getQueryData<CommentPages>(queryKey)?.pages.flat() ?? []
  return parentId ? (comments.find(({ id }) => id === parentId)?.replyComments ?? []) : comments
}

/** Counts the loaded comments, or replies to one of them, that have been deleted since. */
export const countDeleted = (postId: string, parentId?: string) =>
  cachedThread(postId, parentId).filter(isDeleted).length
