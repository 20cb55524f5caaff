import { flow, types } from 'mobx-state-tree'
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
      self.isLoading = true
      self.totalIndicator = yield NotificationServices.countUnseen()
      self.isLoading = false
    }),
    updateIsConfigPermission(value: boolean) {
      self.isConfigPermission = value
    },
    reset() {
      // The count stays until the next person's own is there.
    },
  }))
  // The root's push handling calls these.
  .actions(() => ({ ...pushMessaging }))

export const createNotificationStore = () => types.optional(NotificationStore, {})
