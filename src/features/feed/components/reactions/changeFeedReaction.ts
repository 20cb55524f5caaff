import { updateGroupFeedReaction } from '@/features/groups-events/queries/groupQueryKeys'
import { runAfterInteractions } from '@/platform/interactions'
import { type ReactionSummary, updateFeedReaction } from '../../model/reactions'
import { updateFeedDetailReaction, updateNewsFeedReaction } from '../../queries/feedQueryKeys'
import { FeedServices } from '../../services/FeedServices'

type Post = { postId: string; groupId: string }

/**
 * Shows the viewer's choice in every cached copy of the post and sends it. A refused choice stays until the post is
 * fetched again: a counter that jumps back under the finger is worse than one that is off by one for a while.
 */
export function changeFeedReaction({ postId, groupId }: Post, summary: ReactionSummary, action: string) {
  const next = updateFeedReaction(summary, action)
  // The pressed button shows it first; the request and the lists follow.
  runAfterInteractions(() => {
    FeedServices.reactFeed({ action, feedId: postId }).catch(() => undefined)
    updateGroupFeedReaction(groupId, postId, next)
    updateNewsFeedReaction(postId, next)
    updateFeedDetailReaction(postId, next)
  })
  return next
}
