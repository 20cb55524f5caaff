import { useCallback, useEffect, useRef, useState } from 'react'

const LONGEST_WITHOUT_CALLER_MS = 1000

/**
 * Whether the pull-to-refresh spinner shows. It follows the caller's `refreshing`. After a pull it also shows
 * for up to a second without it, because many callers never set `refreshing`.
 */
export function useRefreshSpinner(refreshing: boolean | null | undefined, onRefresh?: (() => void) | null) {
  const isRefreshing = Boolean(refreshing)
  const [isShown, setIsShown] = useState(false)
  const refresh = useRef(onRefresh)
  refresh.current = onRefresh

  useEffect(() => setIsShown(isRefreshing), [isRefreshing])

  useEffect(() => {
    if (!isShown || isRefreshing) return
    const timer = setTimeout(() => setIsShown(false), LONGEST_WITHOUT_CALLER_MS)
    return () => clearTimeout(timer)
  }, [isShown, isRefreshing])

  const pull = useCallback(() => {
    setIsShown(true)
    refresh.current?.()
  }, [])

  return { isShown, pull }
}
