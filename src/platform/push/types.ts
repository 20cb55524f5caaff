export type PushData = Record<string, any>

export interface PushMessage {
  notification?: { title?: string; body?: string }
  data?: PushData
}

export interface LocalNotification {
  title?: string
  body?: string
  data?: PushData
  /** Android: accent colour, and the channel, which is made when it is missing. */
  color?: string
  channel?: { id: string; name: string }
}

export interface LocalNotificationEvent {
  type: 'press'
  data?: PushData
}

type Subscribe<T> = (listener: (value: T) => void) => () => void

export interface Push {
  isRegistered(): boolean
  register(): Promise<void>
  getToken(): Promise<string>
  deleteToken(): Promise<void>
  onTokenRefresh: Subscribe<string>
  /** Messages that arrive while the app is in front. */
  onMessage: Subscribe<PushMessage>
  /** A tap on a message brought the app back to the front. */
  onOpenedApp: Subscribe<PushMessage>
  /** The message whose tap started the app. */
  getInitialMessage(): Promise<PushMessage | null>
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void

  showNotification(notification: LocalNotification): Promise<void>
  onLocalNotification: Subscribe<LocalNotificationEvent>
  /** The notification, shown by the app itself, whose tap started it. */
  getInitialNotification(): Promise<{ data?: PushData } | null>
}
