import { ConfigApi } from './ConfigApi'

export const ConfigServices = {
  /** The user's personalization, or null when it cannot be had. */
  fetchConfig: async () => {
    try {
      return (await ConfigApi.fetchConfig()) ?? null
    } catch {
      return null
    }
  },
}
