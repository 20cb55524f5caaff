import { observable, runInAction } from 'mobx'
import { useEffect } from 'react'

/** The overlays that cover the root sheet. A sheet that opens by itself has to wait for them. */
export const openDialogs = observable.set<object>([], { deep: false })

/** Call in an overlay that covers the root sheet. */
export function useOpenDialog(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return
    const dialog = {}
    runInAction(() => openDialogs.add(dialog))
    return () => runInAction(() => void openDialogs.delete(dialog))
  }, [isOpen])
}
