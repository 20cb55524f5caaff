import { ConfigApi } from './ConfigApi'

export const ConfigServices = {
  /** The user's personalization, or null if the request fails. */
  fetchConfig: async () => {
    try {
      return (await ConfigApi.fetchConfig()) ?? null
    } catch {
      return null
    }
  },
}
