import { onlineManager } from '@tanstack/react-query'

/** If something failed while offline, tries it again as soon as the connection is back. */
export function onceOnline(retry: () => void) {
  if (onlineManager.isOnline()) return
  const stop = onlineManager.subscribe((isOnline) => {
    if (!isOnline) return
    stop()
    retry()
  })
}
