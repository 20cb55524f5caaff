import { useCallback, useRef } from 'react'
import { DOUBLE_TAP_MS } from './usePressBeside'

/**
 * Returns a press handler that ignores the second tap of a double tap. `deeds` is an optional count of other
 * user actions: if it has changed since the last tap, the tap is not ignored.
 */
export function useFirstTap<Args extends unknown[]>(
  press: (...args: Args) => void,
  deeds?: { readonly current: number },
) {
  const latest = useRef(press)
  latest.current = press
  const last = useRef({ at: -Infinity, deeds: deeds?.current })
  return useCallback(
    (...args: Args) => {
      const now = performance.now()
      if (now - last.current.at < DOUBLE_TAP_MS && last.current.deeds === deeds?.current) return
      last.current = { at: now, deeds: deeds?.current }
      latest.current(...args)
    },
    [deeds],
  )
}
