import { patchListedRow } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import type { ReactionSummary } from '../model/reactions'
import { feedQueryKeys } from './feedQueryKeys'

// Each changes a post in one place alone. The app's own screens call `changePost`, which reaches every list that
// holds the post; these are there for whoever works with the cached services by name.

const patchNews = (postId: string, fields: Partial<FeedItem>) =>
  patchListedRow<FeedItem>(feedQueryKeys.news.queryKey, postId, fields)

const patchDetail = (postId: string, fields: Partial<FeedItem>) =>
  void queryClient.setQueryData<FeedItem>(
    feedQueryKeys.detail(postId).queryKey,
    (post) => post && { ...post, ...fields },
  )

export const updateNewsFeedReaction = (postId: string, totalReaction: ReactionSummary) =>
  patchNews(postId, { totalReaction })

export const updateFeedDetailReaction = (postId: string, totalReaction: ReactionSummary) =>
  patchDetail(postId, { totalReaction })

export const updatePinNewsFeed = (postId: string, isPin: boolean) => patchNews(postId, { isPin })

export const updatePinFeedDetail = (postId: string, isPin: boolean) => patchDetail(postId, { isPin })
