import { runAfterInteractions } from '@/platform/interactions'
import { type ReactionSummary, updateFeedReaction } from '../../model/reactions'
import { changePost } from '../../queries/cachedPosts'
import { FeedServices } from '../../services/FeedServices'

/**
 * Shows the viewer's choice in every cached copy of the post and sends it. A refused choice stays until the post is
 * fetched again: a counter that jumps back under the finger is worse than one that is off by one for a while.
 */
export function changeFeedReaction(postId: string, summary: ReactionSummary, action: string) {
  const next = updateFeedReaction(summary, action)
  // The pressed button shows it first; the request and the lists follow.
  runAfterInteractions(() => {
    FeedServices.reactFeed({ action, feedId: postId }).catch(() => undefined)
    changePost(postId, () => ({ totalReaction: next }))
  })
  return next
}
