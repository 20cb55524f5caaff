import { useCallback, useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'

const LONGEST_WITHOUT_CALLER_MS = 1000

/**
 * Whether the pull-to-refresh spinner shows. It follows the caller's `refreshing`. After a pull it also shows
 * for up to a second without it, because many callers never set `refreshing`.
 *
 * On iPhones a list with rows shows it only after a pull. Without one, React Native 0.86 moves the rows down by its
 * height, under the finger, and leaves them there if the list is scrolled or covered by another page.
 */
export function useRefreshSpinner(
  refreshing: boolean | null | undefined,
  onRefresh?: (() => void) | null,
  hasRows = true,
) {
  const isRefreshing = Boolean(refreshing)
  const [isShown, setIsShown] = useState(false)
  const refresh = useRef(onRefresh)
  refresh.current = onRefresh
  const needsPull = useRef(false)
  needsPull.current = Platform.OS === 'ios' && hasRows

  useEffect(() => {
    setIsShown((wasShown) => isRefreshing && (wasShown || !needsPull.current))
  }, [isRefreshing])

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
