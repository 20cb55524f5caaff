import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { AppState } from 'react-native'

const PAUSE_MS = 4000
/** So long after its last move a row is at rest. */
const REST_MS = 500

/**
 * Moves a row of cards on by itself. It rests while the screen is covered or the app is not in front, and never pulls
 * the row out of somebody's hand: the row takes the `onScroll` that this returns. Another `list` starts the pause anew.
 */
export function useAutoAdvance(list: readonly unknown[], moveTo: (index: number) => void) {
  const isFocused = useIsFocused()
  const index = useRef(0)
  const movedAt = useRef(0)
  const move = useRef(moveTo)
  move.current = moveTo

  useEffect(() => {
    if (!isFocused || list.length < 2) return
    const timer = setInterval(() => {
      if (AppState.currentState !== 'active' || Date.now() - movedAt.current < REST_MS) return
      index.current = index.current + 1 < list.length ? index.current + 1 : 0
      move.current(index.current)
    }, PAUSE_MS)
    return () => clearInterval(timer)
  }, [isFocused, list])

  return useCallback(() => {
    movedAt.current = Date.now()
  }, [])
}
