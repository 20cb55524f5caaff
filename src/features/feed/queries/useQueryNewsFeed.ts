import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import { FeedServices } from '../services/FeedServices'
import { feedQueryKeys } from './feedQueryKeys'
import { shareRows, withoutRepeats } from './pagedList'

const PAGE_SIZE = 5

/** An empty page means the end of the news or a failed request: the service tells no difference. */
export async function feedsQueryFn({ pageParam, appLang }: { pageParam: number; appLang: string }) {
  const { listFeed } = await FeedServices.getFeeds(pageParam, PAGE_SIZE, appLang)
  if (listFeed.length === 0) throw new Error('Error when fetch feeds!')
  return listFeed
}

const newsFeedQuery = (appLang: string) =>
  infiniteQueryOptions({
    queryKey: feedQueryKeys.news.queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) => feedsQueryFn({ pageParam, appLang }),
    // Posts that could not be read are missing from their pages, so the pages count and not the posts.
    getNextPageParam: (last: FeedItem[], pages) => (last.length > 0 ? pages.length * PAGE_SIZE : undefined),
    structuralSharing: shareRows,
  })

/** Loads the first page before the news are opened. A failure is silent. */
export const fetchFeeds = async (appLang: string) => {
  // A screen that opens meanwhile waits for this same request, hence the retries of any other.
  await queryClient.prefetchInfiniteQuery({ ...newsFeedQuery(appLang), retry: 3 })
}

/** The company's news, all loaded pages in one list. */
export function useQueryNewsFeed(appLang: string) {
  const query = useInfiniteQuery({
    ...newsFeedQuery(appLang),
    notifyOnChangeProps: [
      'data',
      'isRefetching',
      'hasNextPage',
      'isFetching',
      'isLoading',
      'isFetchingNextPage',
      'dataUpdatedAt',
      'isPending',
      'isError',
    ],
  })
  const { data: list, fetchNextPage, refetch, hasNextPage, isFetchingNextPage, isRefetching } = query
  const { isFetching, isLoading, isPending, isError } = query
  const data = useMemo(() => withoutRepeats(list?.pages ?? []).flat(), [list])
  return {
    data,
    fetchNextPage,
    isFetchingNextPage,
    isRefetching,
    hasNextPage,
    isFetching,
    isLoading,
    isPending,
    refetch,
    isError,
  }
}
