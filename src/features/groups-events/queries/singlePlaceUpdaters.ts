import type { FeedItem, ReactionSummary } from '@/features/feed'
import { patchListedRow } from '@/foundation/query/pagedList'
import { groupQueryKeys } from './groupQueryKeys'

// These functions update a post only in the cached list of its group. The app's screens call `changePost`
// instead, which updates every list that holds the post. These exist as part of `CachedServices`.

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
