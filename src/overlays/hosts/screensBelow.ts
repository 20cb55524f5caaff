import { observable, runInAction } from 'mobx'
import { useLayoutEffect } from 'react'

const overlays = observable.box(0)
const count = (change: number) => runInAction(() => overlays.set(overlays.get() + change))

/** Whether a sheet, menu or full-screen page is open above the screens. Observable. */
export const areScreensBelow = () => overlays.get() > 0

/**
 * Hides the screens from the screen readers of phones, which ignore `aria-modal`. Only for overlays that are
 * rendered outside of the screens: others would hide themselves.
 */
export function useAboveScreens(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return
    count(1)
    return () => count(-1)
  }, [isOpen])
}
