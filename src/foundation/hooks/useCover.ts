import { useLayoutEffect } from 'react'
import { tapGuard } from '@/platform/second-tap'
import { DOUBLE_TAP_MS } from './usePressBeside'

/** Ignores taps briefly after an overlay closes: a double tap must not press what was below it. */
export const ignoreSecondTap = () => tapGuard.ignoreTaps(DOUBLE_TAP_MS)

/** For overlays such as sheets, menus and dialogs. Calls `ignoreSecondTap` when the overlay closes. */
export function useCover(isOpen = true) {
  useLayoutEffect(() => (isOpen ? ignoreSecondTap : undefined), [isOpen])
}
