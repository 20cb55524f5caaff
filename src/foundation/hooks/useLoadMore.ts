import { useCallback, useEffect, useRef } from 'react'

type PagedQuery = {
  fetchNextPage: () => unknown
  hasNextPage: boolean
  isError: boolean
  isFetching: boolean
}

/**
 * What a list calls at its end. The list says so once: when something else is being fetched just then, the next page
 * follows after that. A failed query asks for nothing until it was loaded again.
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
