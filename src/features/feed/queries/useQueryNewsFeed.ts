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
/** From here on the reader is told that there are no posts, while the requests go on. */
const PATIENCE = 2

/** An empty page ends the news like a failed request. */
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
    // Posts that could not be read are missing from their pages, so the pages count and not the posts.
    getNextPageParam: (last: FeedItem[], pages) =>
      last.length > 0 ? pages.length * NEWS_PAGE_SIZE : undefined,
    structuralSharing: shareRows,
    // What the server has sent empty is empty: asking again would only keep the reader waiting.
    retry: (failures, { cause }) => cause === FAILED_PAGE && failures < MOST_RETRIES,
  })

/** Loads the first page before the news are opened. A failure is silent. */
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
    /** The server could not be asked, which is not the same as having no news. */
    isFailed,
    isFetchNextPageError: isFailed && query.isFetchNextPageError,
    refetch,
    isError,
  }
}
