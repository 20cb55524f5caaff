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
import { quietly } from '@/platform/quietly'
import type { Push, PushMessage } from './types'

export type { LocalNotificationEvent, PushData, PushMessage } from './types'

/** The notification service also hears of remote messages, which the messaging service already handles. */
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

/** A build without a working project of the push service starts all the same: it hears of nothing. */
function hear(subscribe: () => () => void) {
  try {
    return subscribe()
  } catch {
    return () => {}
  }
}

export const push: Push = {
  isRegistered: () => isDeviceRegisteredForRemoteMessages(getMessaging()),
  register: () => registerDeviceForRemoteMessages(getMessaging()),
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onTokenRefresh: (listener) => hear(() => onTokenRefresh(getMessaging(), listener)),
  onMessage: (listener) =>
    hear(() => onMessage(getMessaging(), (message) => listener(message as PushMessage))),
  onOpenedApp: (listener) =>
    hear(() =>
      onNotificationOpenedApp(getMessaging(), (message) => {
        // An iPhone also keeps it as the message that has started the app, and would open it again at the next sign-in.
        void quietly(() => getInitialNotification(getMessaging()))
        listener(message as PushMessage)
      }),
    ),
  getInitialMessage: async () => (await getInitialNotification(getMessaging())) as PushMessage | null,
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
      Notifications.clearLastNotificationResponse() // it would be answered again at the next sign-in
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
