import { addDisposer } from 'mobx-state-tree'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import type { PushMessaging, RootStoreInstance } from '@/shell/composition/stores'
import { startPushHandling } from './pushHandling'

/** Starts the sign-out after a 401 and the handling of push messages, for the lifetime of the root store. */
export function startRootReactions(root: RootStoreInstance, messaging: PushMessaging) {
  const expiredSignIn = MyEventEmitter.addListener('serverUnAuthorized', () => root.authStore.logout())
  addDisposer(root, () => expiredSignIn.remove())
  addDisposer(root, startPushHandling(root, messaging))
}
