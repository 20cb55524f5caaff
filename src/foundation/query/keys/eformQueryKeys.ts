import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const eformQueryKeys = createQueryKeys('Eform', {
  leaveTypes: null,
  supportTypes: null,
  feedBackTypes: (serviceId: string | number) => [serviceId],
  /** Work from home has no leave type. */
  leaveSchedule: (range: object, leaveType?: string | number) => [range, leaveType],
  supportProvider: null,
  supportRequest: (filter: object) => [filter],
  supportSubCate: (serviceId: string | number, categoryId: string | number) => [serviceId, categoryId],
  categories: (kind: 'support' | 'feedback') => [kind],
  supportRequestTypes: (serviceId: string | number) => [serviceId],
})
