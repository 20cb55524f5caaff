import { flow, types } from 'mobx-state-tree'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { NotificationServices } from '../services/NotificationServices'
import * as pushMessaging from '../services/pushMessaging'

export const NotificationStore = types
  .model('NotificationStore', {
    /** Unseen notifications as the back end counts them. */
    totalIndicator: 0,
  })
  .volatile(() => ({
    isLoading: false,
    /** False while push messages are to stay off, because the person has refused them. */
    isConfigPermission: true,
  }))
  .actions((self) => ({
    fetchTotalIndicator: flow(function* () {
      if (self.isLoading) return
      const reader = getAuthKey('@USERID')
      self.isLoading = true
      const count: number = yield NotificationServices.countUnseen()
      if (getAuthKey('@USERID') !== reader) return // counted for somebody who has signed out
      self.totalIndicator = count
      self.isLoading = false
    }),
    updateIsConfigPermission(value: boolean) {
      self.isConfigPermission = value
    },
    reset() {
      // The count stays until the next person's own is there.
      self.isLoading = false
    },
  }))
  // The root's push handling calls these.
  .actions(() => ({ ...pushMessaging }))

export const createNotificationStore = () => types.optional(NotificationStore, {})
