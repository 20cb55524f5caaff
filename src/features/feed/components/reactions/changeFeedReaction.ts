import { isMissing } from '@/foundation/http/isMissing'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { runAfterInteractions } from '@/platform/interactions'
import { type ReactionSummary, updateFeedReaction } from '../../model/reactions'
import { changePost } from '../../queries/cachedPosts'
import { checkDeleted } from '../../queries/checkDeleted'
import { FeedServices } from '../../services/FeedServices'

/** What was chosen last, by post. */
const latest = new Map<string, ReactionSummary>()

/**
 * Shows the viewer's choice in every cached copy of the post and sends it. A refused choice stays until the post is
 * fetched again: a counter that jumps back under the finger is worse than one that is off by one for a while.
 */
export function changeFeedReaction(postId: string, summary: ReactionSummary, action: string) {
  const next = updateFeedReaction(summary, action)
  const viewer = getAuthKey('@USERID')
  latest.set(postId, next)

  // A copy that was fetched while the choice was on its way does not have it.
  const complete = () => {
    if (latest.get(postId) !== next || getAuthKey('@USERID') !== viewer) return
    changePost(postId, ({ totalReaction }) =>
      (totalReaction?.userReacted ?? undefined) === next.userReacted ? {} : { totalReaction: next },
    )
  }
  // The pressed button shows it first; the request and the lists follow.
  runAfterInteractions(() => {
    FeedServices.reactFeed({ action, feedId: postId }).then(complete, (error) => {
      if (isMissing(error)) void checkDeleted(postId)
    })
    changePost(postId, () => ({ totalReaction: next }))
  })
  return next
}
