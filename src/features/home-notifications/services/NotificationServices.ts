import { orElse } from '@/foundation/helpers/orElse'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { NotificationApi_V2 } from '../api/NotificationApi_V2'

const PAGE_SIZE = 30

/** No operation fails: each gives its neutral value instead. */
export const NotificationServices = {
  /** The back end tells the number of unseen notifications with the first page of their list. */
  countUnseen: orElse(0)(async () => {
    const { data: body } = await NotificationApi_V2.getNotifications({ offset: 0, limit: PAGE_SIZE })
    return body.data?.totalUnseen ?? 0
  }),

  async viewNotification(notificationId: string) {
    await NotificationApi_V2.viewNotification(notificationId).catch(() => undefined)
    return true
  },
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    NotificationServices: typeof NotificationServices
  }
}
registerServices({ NotificationServices })
