import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const notificationQueryKeys = createQueryKeys('Notification', { list: null })
