import { observable, runInAction } from 'mobx'
import { useLayoutEffect } from 'react'
import { tapGuard } from '@/platform/second-tap'
import { DOUBLE_TAP_MS } from './usePressBeside'

/**
 * Ignores the second tap of a double tap that has closed an overlay, opened a question, opened or closed a page, or
 * moved a list.
 */
export const ignoreSecondTap = () => tapGuard.ignoreTaps(DOUBLE_TAP_MS)

const openCovers = observable.box(0)
const count = (change: number) => runInAction(() => openCovers.set(openCovers.get() + change))

/** Whether an overlay is open. Observable, so that sheets which open by themselves can wait for its end. */
export const isCovered = () => openCovers.get() > 0

/** For overlays such as sheets, menus and dialogs. Calls `ignoreSecondTap` when the overlay closes. */
export function useCover(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return
    count(1)
    return () => {
      count(-1)
      ignoreSecondTap()
    }
  }, [isOpen])
}
