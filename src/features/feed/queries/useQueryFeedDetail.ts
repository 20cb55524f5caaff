import { useQuery } from '@tanstack/react-query'
import type { PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import { FeedServices } from '../services/FeedServices'
import { HOLDS_POSTS } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

const findInNews = (feedId: string) =>
  queryClient
    .getQueryData<PagedList<FeedItem>>(feedQueryKeys.news.queryKey)
    ?.pages.flat()
    .find(({ id }) => id === feedId)

/** A post, at once when the news hold it, and fetched anew whenever a screen opens it. */
export function useQueryFeedDetail(feedId: string, appLang: string) {
  const { data, isFetching, isLoading, refetch, isPending } = useQuery<FeedItem>({
    queryKey: feedQueryKeys.detail(feedId).queryKey,
    meta: HOLDS_POSTS,
    queryFn: async () => {
      const feed = await FeedServices.getFeedDetail({ appLang, feedId })
      if (!feed) throw new Error('Post detail not found')
      return feed
    },
    initialData: () => findInNews(feedId),
    refetchOnMount: 'always',
    retry: false,
  })
  return { data, isFetching, isLoading, refetch, isPending }
}
