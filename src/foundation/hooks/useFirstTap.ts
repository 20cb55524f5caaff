import { useCallback, useRef } from 'react'
import { DOUBLE_TAP_MS } from './usePressBeside'

/** Hears the first tap of a double tap only. */
export function useFirstTap<Args extends unknown[]>(press: (...args: Args) => void) {
  const latest = useRef(press)
  latest.current = press
  const pressedAt = useRef(0)
  return useCallback((...args: Args) => {
    const now = Date.now()
    if (now - pressedAt.current < DOUBLE_TAP_MS) return
    pressedAt.current = now
    latest.current(...args)
  }, [])
}
