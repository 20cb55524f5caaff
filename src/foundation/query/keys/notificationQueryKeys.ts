import { createQueryKeys } from '@lukemorales/query-key-factory'

export const notificationQueryKeys = createQueryKeys('Notification', { list: null })
