import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { type ConnectionPage, UserServices } from '../services/UserServices'

export type ConnectionType = 'CONNECT_TO_YOU' | 'CONNECTING'
/** Null when the page could not be had. */
type Page = ConnectionPage | null

const PAGE_SIZE = 20

const countLoaded = (pages: Page[]) => pages.reduce((count, page) => count + (page?.data.length ?? 0), 0)

/**
 * The next request starts right after the people already here, also when a page was short (its number is then a
 * fraction) or failed.
 */
export function nextConnectionPage(last: Page, pages: Page[]) {
  const loaded = countLoaded(pages)
  return last && loaded >= last.total ? undefined : loaded / PAGE_SIZE + 1
}

/**
 * All pages as one list; a failed page keeps the total seen so far. Somebody who connects meanwhile pushes the last
 * person of a page into the next one.
 */
export function joinConnections(pages: Page[] = []): ConnectionPage {
  const people = pages.flatMap((page) => page?.data ?? []).filter(Boolean)
  return {
    total: pages.findLast((page) => page)?.total ?? 0,
    data: [...new Map(people.map((person) => [person.userId, person])).values()],
  }
}

export const connectionListKey = (type: ConnectionType, keyword = '') =>
  ['@QUERY_CONNECTION_LIST', type, keyword] as const

/** The signed-in person's connections of one direction. Every visit starts from the first page. */
export function useConnectionList(type: ConnectionType, keyword = '') {
  const { data, isLoading, isPending, isFetching, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey: connectionListKey(type, keyword),
    initialPageParam: 1,
    queryFn: async ({ pageParam }): Promise<Page> =>
      (await UserServices.myConnectionList({ pageSize: PAGE_SIZE, page: pageParam, keyword, type })) ?? null,
    getNextPageParam: nextConnectionPage,
    gcTime: 0,
  })
  const connectionData = useMemo(() => joinConnections(data?.pages), [data])
  // Nothing was had at all: that is no empty list.
  const isFailed = !isFetching && !!data?.pages.every((page) => !page)
  return { isLoading, isPending, isFetching, isFailed, hasNextPage, connectionData, fetchNextPage, refetch }
}
