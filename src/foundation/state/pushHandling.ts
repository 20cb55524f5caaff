import { comparer, reaction } from 'mobx'
import { AppState } from 'react-native'
import { checkNotificationPermission } from '@/foundation/permissions/permissions'
import { push } from '@/platform/push'
import type { PushMessaging, RootStoreInstance } from '@/shell/composition/stores'

type Subscription = 'openedApp' | 'foreground' | 'local' | 'tokenRefresh' | 'appState'

/**
 * Receives push messages while a user is signed in and notifications are allowed. Checks the permission again
 * whenever the app returns to the foreground. Returns a function that stops all of this.
 */
export function startPushHandling(
  { authStore, userStore, notificationStore }: RootStoreInstance,
  messaging: PushMessaging,
) {
  const held = new Map<Subscription, () => void>()
  const release = (...kinds: Subscription[]) => {
    for (const kind of kinds) {
      held.get(kind)?.()
      held.delete(kind)
    }
  }
  const hold = (kind: Subscription, unsubscribe: () => void) => {
    release(kind)
    held.set(kind, unsubscribe)
  }
  const releaseMessages = () => release('openedApp', 'foreground', 'local', 'tokenRefresh')

  let lastState = 'active'
  let wasAllowed = true
  const checkPermission = async (state: string) => {
    const isAllowed = await checkNotificationPermission()
    if (state === 'active' && lastState === 'background' && isAllowed !== wasAllowed) {
      notificationStore.updateIsConfigPermission(isAllowed)
    }
    lastState = state
    wasAllowed = isAllowed
  }
  const watchAppState = () => {
    // Checks run one after another, so that they compare the app states in the order of the changes.
    let last = Promise.resolve()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' || state === 'background') last = last.then(() => checkPermission(state))
    })
    hold('appState', () => subscription.remove())
  }

  let run = 0

  // The setup awaits several calls. If the user signs out meanwhile, a newer run starts, and the older one
  // must not leave any subscription behind.
  async function receiveMessages(userId: string, isCurrent: () => boolean) {
    void messaging
      .configNotification(userId)
      .catch(() => false)
      .then((isAllowed) => {
        if (!isAllowed && isCurrent()) notificationStore.updateIsConfigPermission(false)
      })
    hold('openedApp', push.onOpenedApp(messaging.onOpenedAppByPressNotify))
    hold('foreground', push.onMessage(messaging.onForegroundMessaging))

    const message = await push.getInitialMessage().catch(() => null)
    if (!isCurrent()) return
    if (message) void messaging.onPressNotification(message.data)

    const notification = await push.getInitialNotification().catch(() => null)
    if (!isCurrent()) return
    if (notification?.data) void messaging.onPressNotification(notification.data)

    hold('local', push.onLocalNotification(messaging.onForegroundNotifee))

    const unsubscribe = await messaging.registerOnTokenRefresh(userId).catch(() => undefined)
    if (!unsubscribe) return
    if (isCurrent()) hold('tokenRefresh', unsubscribe)
    else unsubscribe()
  }

  const stop = reaction(
    () => ({
      userId: userStore.selfUserId,
      isSignedIn: Boolean(userStore.selfUserId) && authStore.appState === 'in-app',
      isReady: notificationStore.isConfigPermission && authStore.isNavigationReady,
    }),
    async ({ userId, isSignedIn, isReady }) => {
      run += 1
      const thisRun = run
      const isCurrent = () => run === thisRun

      if (userId && isSignedIn && isReady) await receiveMessages(userId, isCurrent)
      else releaseMessages()

      if (!isCurrent()) return
      if (isSignedIn) return watchAppState()
      release('appState')
      // Forget that this user refused: the system settings may allow notifications by the next sign-in.
      notificationStore.updateIsConfigPermission(true)
    },
    { equals: comparer.structural, fireImmediately: true },
  )

  return () => {
    stop()
    run += 1
    releaseMessages()
    release('appState')
  }
}
