import { useCallback, useEffect, useRef, useState } from 'react'

const LONGEST_WITHOUT_CALLER_MS = 1000

/**
 * Whether the pull-to-refresh spinner shows. It follows `refreshing` of the caller, and after a pull it also shows
 * for a moment by itself, since many callers never say that they refresh.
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
