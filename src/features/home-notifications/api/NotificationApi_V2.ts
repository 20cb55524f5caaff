import { declareApi, get, post, query, queryRecord } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { ServerNotificationPage } from './serverRecords'

export const NotificationApi_V2 = declareApi('/features/v2/social/notification', {
  getNotifications: get('list', queryRecord<{ offset: number; limit: number }>()).returns<{
    data?: ServerNotificationPage | null
  }>(),
  viewNotification: post('viewed-notification', query<string>('notificationId')),
  markSeenAll: post('update-status').withQuery({ status: false }),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    NotificationApi_V2: typeof NotificationApi_V2
  }
}
registerApis({ NotificationApi_V2 })
