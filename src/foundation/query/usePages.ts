import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
  type UseQueryResult,
  useInfiniteQuery,
} from '@tanstack/react-query'
import { useCallback, useMemo, useRef } from 'react'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'
import { isLost, isUnknown } from './lostOrUnknown'
import { joinRows, keepFirstPage, nextPage, type RowIn, sharePages } from './pagedList'

type Rest<Page, Param> = Omit<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, Param>, QueryKey, Param>,
  'initialPageParam' | 'getNextPageParam' | 'structuralSharing' | 'select'
>

export type PagesOptions<Page, Field extends string, Param> = Rest<Page, Param> & {
  /** The field that contains the rows if a page is not an array. */
  rowsIn?: Field
  /** Identifies rows that have no `id`. */
  idOf?: (row: RowIn<Page, Field>) => unknown
  /** Default: 0. */
  initialPageParam?: Param
  /** By default pages are numbered. The list ends when `total` rows have loaded or a page is empty. */
  getNextPageParam?: (last: Page, pages: Page[]) => Param | undefined
  /** The delay in milliseconds between reaching the end of the list and requesting the next page. */
  loadMoreDelay?: number
}

/** A paged list from any source. `listOf` turns it into the props of a `FlatList`. */
export type Pages<Row> = {
  /** The rows of all loaded pages, without duplicates. */
  rows: readonly Row[]
  /** The first or the next page is loading. */
  isWaiting: boolean
  /** The last request failed. Rows that were loaded before stay. */
  isFailed?: boolean
  /** The list is being refreshed. Its rows stay visible. */
  isRefreshing?: boolean
  hasNextPage?: boolean
  loadMore?: () => unknown
  /** Loads the list again, starting with the first page. */
  refresh?: () => unknown
}

/**
 * A paged list of the server: the options and result of `useInfiniteQuery`, plus the fields that `listOf`
 * needs. Each visit of the screen starts with the first page. `refetch` reloads all loaded pages.
 */
export function usePages<Page, Field extends string = 'data', Param = number>(
  options: PagesOptions<Page, Field, Param>,
) {
  type Row = RowIn<Page, Field>
  const { rowsIn, idOf, loadMoreDelay, initialPageParam, getNextPageParam, ...rest } = options
  const { queryKey } = rest

  const visited = useRef<string>(undefined)
  const visit = JSON.stringify(queryKey)
  if (visited.current !== visit) {
    visited.current = visit
    // Otherwise React Query would refetch all cached pages one after another before it shows new data.
    keepFirstPage(queryKey, { onlyUnseen: true })
  }

  const query = useInfiniteQuery({
    ...rest,
    initialPageParam: initialPageParam ?? (0 as Param),
    getNextPageParam:
      getNextPageParam ?? ((_last: Page, pages: Page[]) => nextPage(pages, rowsIn) as Param | undefined),
    structuralSharing: sharePages(rowsIn, idOf),
  }) as UseInfiniteQueryResult<InfiniteData<Page, Param>, Error>

  const { data, refetch, isError, isFetching, isFetchingNextPage } = query
  const sameRow = useRef(idOf)
  sameRow.current = idOf
  const rows = useMemo(() => joinRows(data?.pages ?? [], rowsIn, sameRow.current) as Row[], [data, rowsIn])
  // Ignores the error: `listOf` itself stops calling `loadMore` after an error until the user retries.
  const loadMore = useLoadMore({ ...query, isError: false }, loadMoreDelay)
  const latest = useRef(queryKey)
  latest.current = queryKey
  const refresh = useCallback(() => {
    keepFirstPage(latest.current)
    void refetch()
  }, [refetch])

  return {
    ...query,
    rows,
    isWaiting: isUnknown(query) || isFetchingNextPage || (isError && isFetching && rows.length === 0),
    isFailed: isLost(query),
    isRefreshing: query.isRefetching,
    loadMore,
    refresh,
  }
}

type WholeQuery = Pick<
  UseQueryResult<unknown>,
  'isPending' | 'isPaused' | 'isError' | 'isFetching' | 'isRefetching' | 'refetch'
>

/** A list without pages, for `listOf`. */
export const wholeList = <Row>(query: WholeQuery, rows: readonly Row[]): Pages<Row> => ({
  rows,
  isWaiting: isUnknown(query),
  isFailed: isLost(query),
  isRefreshing: query.isRefetching,
  refresh: query.refetch,
})
