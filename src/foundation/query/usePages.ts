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
  /** Where a page that is no plain array has its rows. */
  rowsIn?: Field
  /** Tells rows apart that have no `id`. */
  idOf?: (row: RowIn<Page, Field>) => unknown
  /** 0 unless said otherwise. */
  initialPageParam?: Param
  /** By default pages are numbered, and end with the `total` of the last one or with an empty one. */
  getNextPageParam?: (last: Page, pages: Page[]) => Param | undefined
  /** How long the end of the list has to be in sight before the next page is asked for. */
  loadMoreDelay?: number
}

/** A list that comes page by page, however it is kept. `listOf` turns it into the properties of a `FlatList`. */
export type Pages<Row> = {
  /** Of all pages so far, each once. */
  rows: readonly Row[]
  /** The first page or a further one is on its way. */
  isWaiting: boolean
  /** The last request could not be answered. What was there before stays. */
  isFailed?: boolean
  /** All of it is being asked for again, and stands meanwhile. */
  isRefreshing?: boolean
  hasNextPage?: boolean
  loadMore?: () => unknown
  /** Begins again with the first page. */
  refresh?: () => unknown
}

/**
 * A list of the server that comes page by page: the options and the result of `useInfiniteQuery` with its rows, and
 * with what `listOf` needs. Each visit begins with the first page; `refetch` asks for all that are loaded.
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
    // Pages that nobody looks at are asked for one after another, before the first one shows anything new.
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
  // The list itself keeps quiet after a failure, until somebody tries again.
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

/** A list that comes in one piece, for `listOf`. */
export const wholeList = <Row>(query: WholeQuery, rows: readonly Row[]): Pages<Row> => ({
  rows,
  isWaiting: isUnknown(query),
  isFailed: isLost(query),
  isRefreshing: query.isRefetching,
  refresh: query.refetch,
})
