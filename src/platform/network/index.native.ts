import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import { AppState } from 'react-native'
import type { Network } from './types'

/** For about this time after a return to the app, Android can still say that there is no connection. */
const SETTLED_MS = 1000

export const network: Network = {
  subscribe: (listener) => {
    let isSubscribed = true
    let last: boolean | null | undefined
    const report = (state: NetworkState) => {
      const isConnected = state.isConnected ?? null
      if (!isSubscribed || isConnected === last) return
      last = isConnected
      listener(isConnected)
    }
    const ask = (isUsable: (state: NetworkState) => boolean | undefined) =>
      getNetworkStateAsync().then(
        (state) => {
          if (isUsable(state)) report(state)
        },
        () => {},
      )

    const subscription = addNetworkStateListener(report)
    ask(() => last === undefined) // an event that arrived meanwhile is newer

    // Android blocks the network of an app in the background, which looks like a lost connection. No event tells
    // when the block ends.
    const returns = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return
      ask(({ isConnected }) => isConnected)
      setTimeout(ask, SETTLED_MS, () => true)
    })
    return () => {
      isSubscribed = false
      returns.remove()
      subscription.remove()
    }
  },
}
