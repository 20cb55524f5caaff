import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'

export const ContactApi = {
  /** `domain` is the person's account name. */
  getProfilePhone: (domain: string) =>
    apiClient.get<string>('/users/v1/profile/phone', { params: { domain } }),

  getProfileQuibo: (domain: string) =>
    apiClient.get<string>('/users/v1/profile/quibo', { params: { domain } }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    ContactApi: typeof ContactApi
  }
}
registerApis({ ContactApi })
