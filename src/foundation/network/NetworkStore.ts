import { types } from 'mobx-state-tree'
import { network } from '@/platform/network'

export const NetworkStoreModel = types
  .model('NetworkStore', {
    /** Null until the first report, and while the system does not know. */
    isConnected: types.maybeNull(types.boolean),
  })
  .actions((self) => {
    let unsubscribe = () => {}
    return {
      setIsConnected(isConnected: boolean | null) {
        self.isConnected = isConnected
      },
      afterAttach() {
        unsubscribe = network.subscribe(this.setIsConnected)
      },
      beforeDestroy() {
        unsubscribe()
      },
    }
  })

export const createNetworkStore = () => types.optional(NetworkStoreModel, { isConnected: null })
