import { readEach } from '@/foundation/helpers/readEach'
import { payloadOf } from '@/foundation/http/payloadOf'
import { type CommentListParams, FeedApi } from '../api/FeedApi'
import { FeedHelper } from './FeedHelper'

type Reactions = { feedId: string; commentId?: string; emojiId: string; offset: number; limit: number }

/**
 * Requests for queries. They reject on failure, so that it is not mistaken for an empty list or a deleted
 * post.
 */
export const askFeed = {
  getFeedDetail: async ({ feedId, appLang }: { feedId: string; appLang: string }) =>
    FeedHelper.formatFeed((await FeedApi.getFeedDetail(feedId)).data, appLang),

  async getCommentList(params: CommentListParams) {
    const { comments, hasMore } = (await FeedApi.getCommentList(params)).data
    const { feedId, commentId: parentCommentId } = params
    const readable = readEach(comments ?? [], (rawComment) =>
      FeedHelper.formatUserComment({ rawComment, feedId, parentCommentId }),
    )
    return readable.map((comment, index) => ({
      ...comment,
      isLastComment: hasMore === false && index === readable.length - 1,
    }))
  },

  /** The users who reacted to a post or to one of its comments. */
  async getReactedUsers({ feedId, commentId, emojiId, offset, limit }: Reactions) {
    const page = await payloadOf(
      commentId
        ? FeedApi.getCommentReactions(feedId, commentId, emojiId, offset, limit)
        : FeedApi.getFeedReactedUsers(feedId, emojiId, offset, limit),
    )
    if (!page?.users) throw new Error('The answer holds no people')
    return { ...page, users: page.users.filter(Boolean) }
  },
}
