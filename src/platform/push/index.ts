import { openKeyValueStore } from '@/platform/kv'
import { platformUrl } from '@/platform/postToBackend'
import { removeBanners, showBanner } from '@/platform/showBanner'
import type { LocalNotificationEvent, Push, PushMessage } from './types'

export type { LocalNotificationEvent, PushData, PushMessage } from './types'

const TOKEN = 'push-token'
const store = openKeyValueStore('device')

const foreground = new Set<(message: PushMessage) => void>()
const opened = new Set<(message: PushMessage) => void>()
const local = new Set<(event: LocalNotificationEvent) => void>()
let stream: EventSource | undefined

function receive(message: PushMessage) {
  if (document.visibilityState === 'visible') {
    for (const listener of [...foreground]) listener(message)
  } else if (message.notification) {
    // On phones the system shows a message in the background, and a tap on it opens the app.
    const { title = '', body } = message.notification
    showBanner(title, body, () => {
      for (const listener of [...opened]) listener(message)
    })
  }
}

/** Keeps the stream open only while there are listeners. */
function connect() {
  if (foreground.size + opened.size === 0) {
    stream?.close()
    stream = undefined
  } else if (!stream && typeof EventSource !== 'undefined') {
    stream = new EventSource(platformUrl('push/stream'))
    stream.onmessage = ({ data }) => receive(JSON.parse(data))
  }
}

const subscribeTo =
  <T>(listeners: Set<T>) =>
  (listener: T) => {
    listeners.add(listener)
    connect()
    return () => {
      listeners.delete(listener)
      connect()
    }
  }

export const push: Push = {
  isRegistered: () => true,
  register: async () => {},
  getToken: async () => {
    const token = store.getString(TOKEN) ?? `browser-${Math.random().toString(36).slice(2)}`
    store.set(TOKEN, token)
    return token
  },
  deleteToken: async () => store.remove(TOKEN),
  clearShown: async () => removeBanners(),
  onTokenRefresh: () => () => {},
  onMessage: subscribeTo(foreground),
  onOpenedApp: subscribeTo(opened),
  getInitialMessage: async () => null,
  setBackgroundHandler: () => {},

  showNotification: async ({ title = '', body, data }) =>
    showBanner(title, body, () => {
      for (const listener of [...local]) listener({ type: 'press', data })
    }),
  onLocalNotification: subscribeTo(local),
  getInitialNotification: async () => null,
}
