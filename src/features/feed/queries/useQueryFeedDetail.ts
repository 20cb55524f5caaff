import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import type { PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import { FeedServices } from '../services/FeedServices'
import { changePost, HOLDS_POSTS, removePost } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

const findInNews = (feedId: string) =>
  queryClient
    .getQueryData<PagedList<FeedItem>>(feedQueryKeys.news.queryKey)
    ?.pages.flat()
    .find(({ id }) => id === feedId)

/** A post, at once when the news hold it, and fetched anew whenever a screen opens it. */
export function useQueryFeedDetail(feedId: string, appLang: string) {
  const query = useQuery<FeedItem>({
    queryKey: feedQueryKeys.detail(feedId).queryKey,
    meta: HOLDS_POSTS,
    queryFn: async () => {
      const feed = await FeedServices.getFeedDetail({ appLang, feedId })
      // Somebody has deleted it, and the lists still offer it.
      if (feed === null) removePost(feedId)
      if (!feed) throw new Error('Post detail not found', { cause: feed })
      return feed
    },
    initialData: () => findInNews(feedId),
    refetchOnMount: 'always',
    retry: false,
  })
  const { data, isFetching, isLoading, refetch, isPending, isFetchedAfterMount, dataUpdatedAt } = query

  // biome-ignore lint/correctness/useExhaustiveDependencies: changes made here reach the lists by themselves
  useEffect(() => {
    if (!data || !isFetchedAfterMount) return
    const { totalComment, totalReaction, isPin } = data
    // Others have gone on since the lists were loaded, to which the reader returns.
    changePost(feedId, () => ({ totalComment, totalReaction, isPin }))
  }, [feedId, isFetchedAfterMount, dataUpdatedAt])

  // What was only lost on the way must not be said to be deleted.
  const isDeleted = query.error?.cause === null
  return { data, isDeleted, isFetching, isLoading, refetch, isPending }
}
