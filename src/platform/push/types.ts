export type PushData = Record<string, any>

export interface PushMessage {
  notification?: { title?: string; body?: string }
  data?: PushData
}

export interface LocalNotification {
  title?: string
  body?: string
  data?: PushData
  /** Android only: the accent colour, and the channel, which is created if it is missing. */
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
  /** Removes the notifications that the system still shows. */
  clearShown(): Promise<void>
  onTokenRefresh: Subscribe<string>
  /** Subscribes to messages that arrive while the app is in the foreground. */
  onMessage: Subscribe<PushMessage>
  /** Subscribes to messages whose tap brings the app back to the foreground. */
  onOpenedApp: Subscribe<PushMessage>
  /** The message whose tap started the app. */
  getInitialMessage(): Promise<PushMessage | null>
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void

  showNotification(notification: LocalNotification): Promise<void>
  onLocalNotification: Subscribe<LocalNotificationEvent>
  /** The local notification whose tap started the app. */
  getInitialNotification(): Promise<{ data?: PushData } | null>
}
