import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'

const PAUSE_MS = 4000

/**
 * Moves a row of cards on by itself. It rests while the screen is covered, the app is not in front, or a finger lies on
 * the row: `isHeld` says so. Another `list` starts the pause anew.
 */
export function useAutoAdvance(list: readonly unknown[], moveTo: (index: number) => void) {
  const isFocused = useIsFocused()
  const index = useRef(0)
  const isHeld = useRef(false)
  const move = useRef(moveTo)
  move.current = moveTo

  useEffect(() => {
    if (!isFocused || list.length < 2) return
    const timer = setInterval(() => {
      if (isHeld.current || AppState.currentState !== 'active') return
      index.current = index.current + 1 < list.length ? index.current + 1 : 0
      move.current(index.current)
    }, PAUSE_MS)
    return () => clearInterval(timer)
  }, [isFocused, list])
  return isHeld
}
