import { readEach } from '@/foundation/helpers/readEach'
import { payloadOf } from '@/foundation/http/payloadOf'
import { type CommentListParams, FeedApi } from '../api/FeedApi'
import { FeedHelper } from './FeedHelper'

type Reactions = { feedId: string; commentId?: string; emojiId: string; offset: number; limit: number }

/** For queries: what cannot be had fails, so that nobody takes it for empty or deleted. */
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

  /** Who reacted to a post or to one of its comments. */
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
