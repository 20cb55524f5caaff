import { useMemo } from 'react'
import { usePages } from '@/foundation/query/usePages'
import type { ConnectionRecord } from '../api/serverRecords'
import { type ConnectionPage, findConnections } from '../services/UserServices'

export type ConnectionType = 'CONNECT_TO_YOU' | 'CONNECTING'

const PAGE_SIZE = 20

/** The next request starts after the people loaded so far. After a short page, its number is fractional. */
export function nextConnectionPage({ total, data: last }: ConnectionPage, pages: ConnectionPage[]) {
  const loaded = pages.reduce((count, { data }) => count + data.length, 0)
  // `total` may include people that the server never returns.
  return loaded >= total || !last.length ? undefined : loaded / PAGE_SIZE + 1
}

export const connectionListKey = (type: ConnectionType, keyword = '') =>
  ['@QUERY_CONNECTION_LIST', type, keyword] as const

const idOf = ({ userId }: ConnectionRecord) => userId

/** The signed-in user's connections in one direction. Every visit starts from the first page. */
export function useConnectionList(type: ConnectionType, keyword = '') {
  const query = usePages({
    queryKey: connectionListKey(type, keyword),
    initialPageParam: 1,
    queryFn: ({ pageParam: page }) => findConnections({ pageSize: PAGE_SIZE, page, keyword, type }),
    getNextPageParam: nextConnectionPage,
    idOf,
    gcTime: 0,
    retry: false,
  })
  const { data, rows } = query
  const connectionData = useMemo(() => ({ total: data?.pages.at(-1)?.total ?? 0, data: rows }), [data, rows])
  return { ...query, connectionData }
}
