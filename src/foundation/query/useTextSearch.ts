import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'

/** A source of records for a text search. */
export type SearchSource<Found> = {
  /** The cache key. It must contain the text. */
  queryKey: (text: string) => readonly unknown[]
  /** Loads one page, counted from 0. Throws if the request fails. */
  find: (text: string, page: number) => Promise<Found[]>
  /** Whether there may be another page after this one. Without this function there is only one page. */
  hasMore?: (last: Found[]) => boolean
  /** Sends no request while the text is empty. */
  needsText?: boolean
}

/**
 * The records that a source finds for a text. Each text has its own cache entry, so a late response to an
 * earlier text is never shown, and a text that was searched before shows its result at once.
 */
export function useTextSearch<Found>(source: SearchSource<Found>, text: string) {
  const isAsked = !source.needsText || text !== ''
  const query = useInfiniteQuery({
    queryKey: source.queryKey(text),
    initialPageParam: 0,
    queryFn: ({ pageParam }) => source.find(text, pageParam),
    getNextPageParam: (last, pages) => (source.hasMore?.(last) ? pages.length : undefined),
    enabled: isAsked,
    // Show an error at once, even offline: the user waits for the result and can retry.
    networkMode: 'always',
    retry: false,
    refetchOnReconnect: true,
  })
  const loadMore = useLoadMore(query)
  const { data, isFetching, isError, hasNextPage, refetch, isFetchNextPageError, fetchNextPage } = query
  const found = useMemo(() => (isAsked ? data?.pages.flat() : []), [data, isAsked])
  return {
    /** Undefined before the first response. */
    found,
    isSearching: isAsked && isFetching,
    isFailed: isAsked && isError && !found,
    retry: () => void refetch(),
    hasNextPage,
    loadMore,
    isFetching,
    isFetchNextPageError,
    fetchNextPage,
  }
}
