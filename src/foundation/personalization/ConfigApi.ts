import { apiClient } from '@/foundation/http/apiClient'
import type { PersonalizationPayload } from './ConfigStore'

export const ConfigApi = {
  /** The signed-in user's logo, theme and menu. */
  fetchConfig: async (): Promise<PersonalizationPayload | null> =>
    (await apiClient.get('/personalization/api/v1/configuration/me')).data,
}
