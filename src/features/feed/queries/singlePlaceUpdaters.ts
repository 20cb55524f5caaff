import { patchListedRow } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import type { ReactionSummary } from '../model/reactions'
import { feedQueryKeys } from './feedQueryKeys'

// Each function updates a post in one query only. The app's own screens call `changePost` instead, which
// updates all queries that contain the post. These functions exist as part of `CachedServices`.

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
