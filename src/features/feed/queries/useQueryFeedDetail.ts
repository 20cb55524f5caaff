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

/** A post, at once when the news hold it, and fetched anew whenever a screen opens it. */
export function useQueryFeedDetail(feedId: string, appLang: string) {
  const query = useRecord<FeedItem>({
    queryKey: feedQueryKeys.detail(feedId).queryKey,
    meta: HOLDS_POSTS,
    queryFn: async () => {
      try {
        return await askFeed.getFeedDetail({ appLang, feedId })
      } catch (error) {
        // Somebody has deleted it, and the lists still offer it.
        if (isMissing(error)) removePost(feedId)
        throw error
      }
    },
    known: () => findInNews(feedId),
    retry: false,
  })
  const { record: data, isFetchedAfterMount, dataUpdatedAt } = query

  // biome-ignore lint/correctness/useExhaustiveDependencies: changes made here reach the lists by themselves
  useEffect(() => {
    if (!data || !isFetchedAfterMount) return
    const { totalComment, totalReaction, isPin } = data
    // Others have gone on since the lists were loaded, to which the reader returns.
    changePost(feedId, () => ({ totalComment, totalReaction, isPin }))
  }, [feedId, isFetchedAfterMount, dataUpdatedAt])

  return { ...query, data, isPending: query.isWaiting, isDeleted: query.isGone }
}
