import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  registerDeviceForRemoteMessages,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { openKeyValueStore } from '@/platform/kv'
import { quietly } from '@/platform/quietly'
import type { Push, PushMessage } from './types'

export type { LocalNotificationEvent, PushData, PushMessage } from './types'

const OUTDATED_TOKEN = 'outdated-push-token'
const OPENED_MESSAGE = 'opened-message'
const store = openKeyValueStore('device')

/** `expo-notifications` also reports remote messages, which the messaging service already handles. */
const isOwn = (notification: Notifications.Notification) => {
  const { trigger } = notification.request
  return !(trigger && 'type' in trigger && trigger.type === 'push')
}

Notifications.setNotificationHandler({
  handleNotification: async (notification) => ({
    shouldShowBanner: isOwn(notification),
    shouldShowList: isOwn(notification),
    shouldPlaySound: isOwn(notification),
    shouldSetBadge: false,
  }),
})

/** A build without a valid project of the push service must still start. It receives no messages. */
function hear(subscribe: () => () => void) {
  try {
    return subscribe()
  } catch {
    return () => {}
  }
}

/**
 * Without a connection the push service keeps the token, and the messages of the user who signs out would reach
 * the next one. So `getToken` repeats a deletion that has not succeeded.
 */
async function removeToken() {
  store.set(OUTDATED_TOKEN, true)
  await deleteToken(getMessaging())
  store.remove(OUTDATED_TOKEN)
}

export const push: Push = {
  isRegistered: () => isDeviceRegisteredForRemoteMessages(getMessaging()),
  register: () => registerDeviceForRemoteMessages(getMessaging()),
  getToken: async () => {
    if (store.getBoolean(OUTDATED_TOKEN)) await quietly(removeToken)
    return getToken(getMessaging())
  },
  deleteToken: removeToken,
  clearShown: () => Notifications.dismissAllNotificationsAsync(),
  onTokenRefresh: (listener) => hear(() => onTokenRefresh(getMessaging(), listener)),
  onMessage: (listener) =>
    hear(() => onMessage(getMessaging(), (message) => listener(message as PushMessage))),
  onOpenedApp: (listener) =>
    hear(() =>
      onNotificationOpenedApp(getMessaging(), (message) => {
        // iOS also keeps it as the initial message, which the next sign-in would open. Reading clears it.
        void quietly(() => getInitialNotification(getMessaging()))
        listener(message as PushMessage)
      }),
    ),
  getInitialMessage: async () => {
    const message = await getInitialNotification(getMessaging())
    // Android returns it again after a restart of the scripts.
    if (!message?.messageId || message.messageId === store.getString(OPENED_MESSAGE)) return null
    store.set(OPENED_MESSAGE, message.messageId)
    return message as PushMessage
  },
  setBackgroundHandler: (handler) =>
    void quietly(() =>
      setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage)),
    ),

  showNotification: async ({ title, body, data, color, channel }) => {
    if (Platform.OS === 'android' && channel) {
      await Notifications.setNotificationChannelAsync(channel.id, {
        name: channel.name,
        importance: Notifications.AndroidImportance.HIGH,
        lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
      })
    }
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data, color, priority: Notifications.AndroidNotificationPriority.HIGH },
      trigger: Platform.OS === 'android' && channel ? { channelId: channel.id } : null,
    })
  },
  onLocalNotification: (listener) => {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      if (!isOwn(notification)) return
      Notifications.clearLastNotificationResponse() // otherwise the next sign-in would handle it again
      listener({ type: 'press', data: notification.request.content.data })
    })
    return () => subscription.remove()
  },
  getInitialNotification: async () => {
    const response = Notifications.getLastNotificationResponse()
    if (!response || !isOwn(response.notification)) return null
    Notifications.clearLastNotificationResponse()
    return { data: response.notification.request.content.data }
  },
}
