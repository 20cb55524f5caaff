import type { AppLanguageCode, FilterOption } from '@/foundation/constants/AppConstants'

export type SupportFormType = 'support' | 'feedback'

type Named = {
  id: number | string
  multilangContent: Record<AppLanguageCode, { displayName?: string; description?: string }>
  /** The server's untranslated name, which is sent back with a request. */
  cateType: string
}

/** A category of support requests to a service or of feedback about it. */
export type SupportCategory = Named & { serviceId: number | string; serviceName: string }
export type SupportSubCategory = Named
export type SupportRequestType = Named

/** The filter for the list of the user's own requests. */
export type SupportRequestFilter = Record<'status' | 'type' | 'provider', FilterOption[]>
