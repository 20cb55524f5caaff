import { useSyncExternalStore } from 'react'
import { network } from '@/platform/network'

// Every screen has a frame that asks: they share one subscription, and a new screen knows the answer at once.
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

/** True only when the system says so; not knowing counts as connected. */
export const useIsOffline = () => useSyncExternalStore(subscribe, isOffline)
