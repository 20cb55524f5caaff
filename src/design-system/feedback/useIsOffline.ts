import { useSyncExternalStore } from 'react'
import { network } from '@/platform/network'

// All screens share one subscription, so that a new screen knows the connection status on its first render.
let isConnected: boolean | null = null
let unsubscribe = () => {}
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  if (listeners.size === 1) {
    unsubscribe = network.subscribe((status) => {
      isConnected = status
      for (const tell of listeners) tell()
    })
  }
  return () => {
    listeners.delete(listener)
    if (listeners.size === 0) unsubscribe()
  }
}

const isOffline = () => isConnected === false

/** True only when the system reports that there is no connection. An unknown status counts as connected. */
export const useIsOffline = () => useSyncExternalStore(subscribe, isOffline)
