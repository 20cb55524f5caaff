import { useCallback, useEffect, useRef } from 'react'

type PagedQuery = {
  fetchNextPage: () => unknown
  hasNextPage: boolean
  isError: boolean
  isFetching: boolean
}

/**
 * Returns the callback for the end of a list. The list calls it only once, so a call during another request
 * is remembered and loads the next page afterwards. After a failed request nothing loads until the query has
 * been refetched.
 */
export function useLoadMore(query: PagedQuery, debounceMs = 50) {
  const latest = useRef(query)
  latest.current = query
  const isWanted = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const loadMore = useCallback(() => {
    isWanted.current = true
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      const { isError, hasNextPage, isFetching, fetchNextPage } = latest.current
      if (isError || !hasNextPage || isFetching) return
      isWanted.current = false
      fetchNextPage()
    }, debounceMs)
  }, [debounceMs])

  const isReady = !query.isFetching && !query.isError
  useEffect(() => {
    if (isReady && isWanted.current) loadMore()
  }, [isReady, loadMore])
  useEffect(() => () => clearTimeout(timer.current), [])

  return loadMore
}
