import type { FeedItem, ReactionSummary } from '@/features/feed'
import { patchListedRow } from '@/foundation/query/pagedList'
import { groupQueryKeys } from './groupQueryKeys'

// Each changes a post in the group's own list alone. The app's own screens call `changePost`, which reaches every
// list that holds the post; these are there for whoever works with the cached services by name.

const feedsKey = (groupId: string) => groupQueryKeys.detail(groupId)._ctx.feeds.queryKey

export const updateGroupFeedReaction = (
  groupId: string | undefined,
  feedId: string,
  totalReaction: ReactionSummary,
) => {
  if (groupId) patchListedRow<FeedItem>(feedsKey(groupId), feedId, { totalReaction })
}

export const updatePinFeedsInGroup = ({
  feedId,
  groupId,
  isPin,
}: {
  feedId: string
  groupId: string
  isPin: boolean
}) => patchListedRow<FeedItem>(feedsKey(groupId), feedId, { isPin })
