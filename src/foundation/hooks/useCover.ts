import { useLayoutEffect } from 'react'
import { tapGuard } from '@/platform/second-tap'
import { DOUBLE_TAP_MS } from './usePressBeside'

/** What a tap has just uncovered does not take the second tap of a double tap, which was meant for what lay over it. */
export const ignoreSecondTap = () => tapGuard.ignoreTaps(DOUBLE_TAP_MS)

/** For a sheet, menu or dialog, while it lies over the rest. */
export function useCover(isOpen = true) {
  useLayoutEffect(() => (isOpen ? ignoreSecondTap : undefined), [isOpen])
}
