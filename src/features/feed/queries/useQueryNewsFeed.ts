import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { shareRows, withoutRepeats } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { FeedItem } from '../model/FeedItem'
import { FAILED_PAGE, FeedServices } from '../services/FeedServices'
import { HOLDS_POSTS } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

export const NEWS_PAGE_SIZE = 5
const MOST_RETRIES = 3
/** After this many failures the list no longer shows as loading, although further attempts follow. */
const PATIENCE = 2

/** Throws for an empty page, which ends the list like a failed request. */
export async function feedsQueryFn({ pageParam, appLang }: { pageParam: number; appLang: string }) {
  const page = await FeedServices.getFeeds(pageParam, NEWS_PAGE_SIZE, appLang)
  if (page.listFeed.length > 0) return page.listFeed
  throw new Error('Error when fetch feeds!', { cause: page })
}

const newsFeedQuery = (appLang: string) =>
  infiniteQueryOptions({
    queryKey: feedQueryKeys.news.queryKey as readonly unknown[],
    meta: HOLDS_POSTS,
    initialPageParam: 0,
    queryFn: ({ pageParam }) => feedsQueryFn({ pageParam, appLang }),
    // Unreadable posts are missing from their pages, so the offset is based on the number of pages.
    getNextPageParam: (last: FeedItem[], pages) =>
      last.length > 0 ? pages.length * NEWS_PAGE_SIZE : undefined,
    structuralSharing: shareRows,
    // An empty page from the server is no failure, so there is no reason to try again.
    retry: (failures, { cause }) => cause === FAILED_PAGE && failures < MOST_RETRIES,
  })

/** Loads the first page before the news screen opens. Errors are ignored. */
export const fetchFeeds = async (appLang: string) => {
  await queryClient.prefetchInfiniteQuery(newsFeedQuery(appLang))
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
      'failureCount',
      'failureReason',
    ],
  })
  const { data: list, fetchNextPage, refetch, hasNextPage, isFetchingNextPage, isRefetching } = query
  const { isFetching, isPending, isError } = query
  const data = useMemo(() => withoutRepeats(list?.pages ?? []).flat(), [list])
  const isFailed = query.failureReason?.cause === FAILED_PAGE
  return {
    data,
    fetchNextPage,
    isFetchingNextPage,
    isRefetching,
    hasNextPage,
    isFetching,
    isLoading: query.isLoading && query.failureCount < PATIENCE,
    isPending,
    /** The request failed, as opposed to a response without news. */
    isFailed,
    /** Further posts do not load until the user retries, also after a failed refresh. */
    isFetchNextPageError: isFailed && isError && data.length > 0,
    refetch,
    isError,
  }
}
