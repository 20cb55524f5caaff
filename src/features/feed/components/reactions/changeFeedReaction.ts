import { isMissing } from '@/foundation/http/isMissing'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { runAfterInteractions } from '@/platform/interactions'
import { type ReactionSummary, updateFeedReaction } from '../../model/reactions'
import { changePost } from '../../queries/cachedPosts'
import { checkDeleted } from '../../queries/checkDeleted'
import { FeedServices } from '../../services/FeedServices'

/** The reactions after the user's last choice, by post. */
const latest = new Map<string, ReactionSummary>()

/**
 * Updates every cached copy of the post with the user's reaction, and sends the reaction. If the request
 * fails, the reaction stays until the post is loaded again: a counter that jumps back right after a tap is
 * worse than one that is off by one for a while.
 */
export function changeFeedReaction(postId: string, summary: ReactionSummary, action: string) {
  const next = updateFeedReaction(summary, action)
  const viewer = getAuthKey('@USERID')
  latest.set(postId, next)

  // A copy loaded while the request was in flight does not have the reaction.
  const complete = () => {
    if (latest.get(postId) !== next || getAuthKey('@USERID') !== viewer) return
    changePost(postId, ({ totalReaction }) =>
      (totalReaction?.userReacted ?? undefined) === next.userReacted ? {} : { totalReaction: next },
    )
  }
  // The pressed button re-renders first, before the request and the lists.
  runAfterInteractions(() => {
    FeedServices.reactFeed({ action, feedId: postId }).then(complete, (error) => {
      if (isMissing(error)) void checkDeleted(postId)
    })
    changePost(postId, () => ({ totalReaction: next }))
  })
  return next
}
