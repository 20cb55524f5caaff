import { useCallback, useRef } from 'react'
import { DOUBLE_TAP_MS } from './usePressBeside'

/**
 * Hears the first tap of a double tap only. `deeds` may count what else the person does: a tap after such a deed is one
 * of its own, however soon it comes.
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
