import { addDisposer } from 'mobx-state-tree'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import type { PushMessaging, RootStoreInstance } from '@/shell/composition/stores'
import { startPushHandling } from './pushHandling'

/** What the app does by itself for as long as the root lives. */
export function startRootReactions(root: RootStoreInstance, messaging: PushMessaging) {
  const expiredSignIn = MyEventEmitter.addListener('serverUnAuthorized', () => root.authStore.logout())
  addDisposer(root, () => expiredSignIn.remove())
  addDisposer(root, startPushHandling(root, messaging))
}
