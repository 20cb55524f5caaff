import { applySnapshot, types } from 'mobx-state-tree'
import { handleNotificationPermission } from '@/foundation/permissions/permissions'
import type { LocalNotificationEvent, PushData, PushMessage } from '@/platform/push'

// Gives the first screen its moment before the system asks for the permission.
const PERMISSION_DELAY_MS = 1000

export const NotificationStore = types
  .model('NotificationStore', {
    badgeCount: 0,
  })
  .volatile(() => ({
    isLoading: false,
    isConfigPermission: true,
  }))
  .actions((self) => ({
    updateIsConfigPermission(value: boolean) {
      self.isConfigPermission = value
    },
    async configNotification(_userId: string): Promise<boolean> {
      await new Promise((resolve) => setTimeout(resolve, PERMISSION_DELAY_MS))
      return handleNotificationPermission()
    },
    async onPressNotification(_data?: PushData): Promise<void> {},
    async onForegroundMessaging(_message: PushMessage): Promise<void> {},
    async registerOnTokenRefresh(_userId: string): Promise<() => void> {
      return () => undefined
    },
    reset() {
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    onOpenedAppByPressNotify(message: PushMessage) {
      void self.onPressNotification(message.data)
    },
    onForegroundNotifee(event: LocalNotificationEvent) {
      if (event.type === 'press' && event.data) void self.onPressNotification(event.data)
    },
  }))

export const createNotificationStore = () => types.optional(NotificationStore, {})
