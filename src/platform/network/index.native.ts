import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import type { Network } from './types'

export const network: Network = {
  subscribe: (listener) => {
    let hasReport = false
    let isSubscribed = true
    const report = (state: NetworkState) => {
      hasReport = true
      if (isSubscribed) listener(state.isConnected ?? null)
    }
    const subscription = addNetworkStateListener(report)
    getNetworkStateAsync().then(
      (state) => {
        if (!hasReport) report(state) // an event that arrived meanwhile is newer
      },
      () => {},
    )
    return () => {
      isSubscribed = false
      subscription.remove()
    }
  },
}
