import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { AppState } from 'react-native'

const PAUSE_MS = 4000
/** The row counts as idle if its last scroll event is at least this long ago. */
const REST_MS = 500

/**
 * Scrolls a row of cards automatically, except while the screen has no focus, the app is in the background or
 * the user is scrolling. Returns the `onScroll` handler for the row. A new `list` restarts the timer.
 */
export function useAutoAdvance(list: readonly unknown[], moveTo: (index: number) => void) {
  const isFocused = useIsFocused()
  const index = useRef(0)
  const movedAt = useRef(-Infinity)
  const move = useRef(moveTo)
  move.current = moveTo

  useEffect(() => {
    if (!isFocused || list.length < 2) return
    const timer = setInterval(() => {
      if (AppState.currentState !== 'active' || performance.now() - movedAt.current < REST_MS) return
      index.current = index.current + 1 < list.length ? index.current + 1 : 0
      move.current(index.current)
    }, PAUSE_MS)
    return () => clearInterval(timer)
  }, [isFocused, list])

  return useCallback(() => {
    movedAt.current = performance.now()
  }, [])
}
