import type { Network } from './types'

export const network: Network = {
  subscribe: (listener) => {
    if (typeof window.addEventListener !== 'function') return () => {}
    const controller = new AbortController()
    const report = () => {
      if (!controller.signal.aborted) listener(navigator.onLine)
    }
    window.addEventListener('online', report, controller)
    window.addEventListener('offline', report, controller)
    queueMicrotask(report)
    return () => controller.abort()
  },
}
