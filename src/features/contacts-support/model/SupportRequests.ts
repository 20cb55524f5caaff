import type { AppLanguageCode, FilterOption } from '@/foundation/constants/AppConstants'

export type SupportFormType = 'support' | 'feedback'

type Named = {
  id: number | string
  multilangContent: Record<AppLanguageCode, { displayName?: string; description?: string }>
  /** The server's own name. */
  cateType: string
}

/** What people can ask of a service, or say about it. */
export type SupportCategory = Named & { serviceId: number | string; serviceName: string }
export type SupportSubCategory = Named
export type SupportRequestType = Named

/** Which of their own requests somebody wants to see. */
export type SupportRequestFilter = Record<'status' | 'type' | 'provider', FilterOption[]>
