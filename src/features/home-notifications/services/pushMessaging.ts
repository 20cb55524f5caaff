import { Colors } from '@/design-system/theme/tokens'
import { UserServices } from '@/features/profiles'
import { OrvexTrack } from '@/foundation/analytics/OrvexTrack'
import { sleep } from '@/foundation/helpers/sleep'
import {
  checkNotificationPermission,
  handleNotificationPermission,
} from '@/foundation/permissions/permissions'
import { currentRootStore } from '@/foundation/state/useStores'
import { appStorage } from '@/foundation/storage/appStorage'
import { closeOverlays } from '@/overlays/hosts/calls'
import { crashReporter } from '@/platform/crash'
import { runAfterInteractions } from '@/platform/interactions'
import { type LocalNotificationEvent, type PushData, type PushMessage, push } from '@/platform/push'
import { NotificationServices } from './NotificationServices'
import { openTarget, pushTarget } from './notificationTargets'

/** Storage key for the last push token that the server has accepted. */
const FCM_TOKEN = '@FCM_TOKEN'

// Lets the user see the first screen before the system asks for the permission.
const PERMISSION_DELAY_MS = 1000

const channel = { id: 'zuRidor', name: 'zuRidor Channel' }

/** Checked after each wait, because a user who has signed out must not be registered again. */
const isSignedIn = (userId: string) => appStorage.getAuthKey('@USERID') === userId

async function register(token: string, userId: string, isRefreshFcmToken: boolean) {
  // Stored only after the server has accepted the token, so that the next start repeats a failed request.
  const isKnown = await UserServices.registerNotificationToken({ token, userId, isRefreshFcmToken })
  if (isKnown && isSignedIn(userId)) appStorage.saveString(FCM_TOKEN, token)
}

async function setUp(userId: string) {
  await sleep(PERMISSION_DELAY_MS)
  const isAllowed = await handleNotificationPermission()
  if (!isSignedIn(userId)) return false
  if (isAllowed && !push.isRegistered()) await push.register()
  const token = isAllowed ? await push.getToken() : ''
  OrvexTrack.setUserProperty('notification_status', isAllowed ? 'active' : 'inactive')
  const known = appStorage.getString(FCM_TOKEN)
  if (isSignedIn(userId) && (!known || known !== token)) await register(token, userId, false)
  return isAllowed
}

/**
 * Asks for the permission and registers the push token. Resolves to false if push messages must stay off. They
 * stay on after an error, such as without a connection. The next start then registers the token.
 */
export const configNotification = (userId: string) => setUp(userId).catch(checkNotificationPermission)

export async function registerOnTokenRefresh(userId: string) {
  return push.onTokenRefresh((token) => {
    if (token && token !== appStorage.getString(FCM_TOKEN))
      register(token, userId, true).catch(() => undefined)
  })
}

/** Opens the screen that a tapped message is about. */
export async function onPressNotification(data?: PushData) {
  if (!data) return
  if (data.notificationId) void NotificationServices.viewNotification(data.notificationId)
  try {
    const target = pushTarget(data)
    if (!target) return
    closeOverlays()
    openTarget(target)
  } catch (error) {
    crashReporter.log(
      JSON.stringify({ template: data.templateId, type: 'notification', data: data.objectId }),
    )
    crashReporter.recordError(error)
  }
}

export function onOpenedAppByPressNotify({ data }: PushMessage) {
  runAfterInteractions(() => void onPressNotification(data))
}

/** The system shows push messages only while the app is in the background. Otherwise the app shows them. */
export async function onForegroundMessaging({ notification, data }: PushMessage) {
  currentRootStore().notificationStore.followMessage()
  if (notification?.title || notification?.body)
    await push.showNotification({ ...notification, data, color: Colors.primary, channel })
}

export function onForegroundNotifee({ type, data }: LocalNotificationEvent) {
  if (type === 'press' && data) void onPressNotification(data)
}
