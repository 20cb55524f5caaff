import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'

/** Where a text that somebody types finds records. */
export type SearchSource<Found> = {
  /** What the cache keeps the answer under: the text belongs in it. */
  queryKey: (text: string) => readonly unknown[]
  /** One page, counted from 0. It throws when the page cannot be had. */
  find: (text: string, page: number) => Promise<Found[]>
  /** Whether a page may follow this one. Without it there is one page. */
  hasMore?: (last: Found[]) => boolean
  /** Nothing is asked for before something is typed. */
  needsText?: boolean
}

/**
 * What a source finds for a text. Only the answer to the text of this moment is given, since each text has a place of
 * its own in the cache; one that comes back shows at once.
 */
export function useTextSearch<Found>(source: SearchSource<Found>, text: string) {
  const isAsked = !source.needsText || text !== ''
  const query = useInfiniteQuery({
    queryKey: source.queryKey(text),
    initialPageParam: 0,
    queryFn: ({ pageParam }) => source.find(text, pageParam),
    getNextPageParam: (last, pages) => (source.hasMore?.(last) ? pages.length : undefined),
    enabled: isAsked,
    // Whoever waits at a search box hears of a failure at once, also offline, and can try again.
    networkMode: 'always',
    retry: false,
    refetchOnReconnect: true,
  })
  const loadMore = useLoadMore(query)
  const { data, isFetching, isError, hasNextPage, refetch, isFetchNextPageError, fetchNextPage } = query
  const found = useMemo(() => (isAsked ? data?.pages.flat() : []), [data, isAsked])
  return {
    /** None before the first answer. */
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
