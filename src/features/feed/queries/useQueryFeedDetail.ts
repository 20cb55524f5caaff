import { useEffect } from 'react'
import { isMissing } from '@/foundation/http/isMissing'
import type { PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { useRecord } from '@/foundation/query/useRecord'
import type { FeedItem } from '../model/FeedItem'
import { askFeed } from '../services/askFeed'
import { changePost, HOLDS_POSTS, removePost } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

const findInNews = (feedId: string) =>
  queryClient
    .getQueryData<PagedList<FeedItem>>(feedQueryKeys.news.queryKey)
    ?.pages.flat()
    .find(({ id }) => id === feedId)

/** Loads a post each time a screen opens it. If the news contain the post, it is available at once. */
export function useQueryFeedDetail(feedId: string, appLang: string) {
  const query = useRecord<FeedItem>({
    queryKey: feedQueryKeys.detail(feedId).queryKey,
    meta: HOLDS_POSTS,
    queryFn: async () => {
      try {
        return await askFeed.getFeedDetail({ appLang, feedId })
      } catch (error) {
        // The post was deleted, but the lists still contain it.
        if (isMissing(error)) removePost(feedId)
        throw error
      }
    },
    known: () => findInNews(feedId),
    retry: false,
  })
  const { record: data, isFetchedAfterMount, dataUpdatedAt } = query

  // biome-ignore lint/correctness/useExhaustiveDependencies: local changes already reach the lists
  useEffect(() => {
    // After a failed request, `data` may be older than the lists.
    if (!data || !isFetchedAfterMount || query.isError) return
    // The response is newer than the lists to which the user returns. Its text may have been corrected.
    changePost(feedId, () => data)
  }, [feedId, isFetchedAfterMount, dataUpdatedAt])

  return { ...query, data, isPending: query.isWaiting, isDeleted: query.isGone }
}
