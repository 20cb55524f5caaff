import {
  activate,
  fetchConfig,
  getBoolean,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config'
import type { RemoteSettings } from './types'

export const remoteSettings: RemoteSettings = {
  fetchAndActivate: async () => {
    const service = getRemoteConfig()
    service.settings = { ...service.settings, minimumFetchIntervalMillis: 0 }
    await fetchConfig(service)
    await activate(service)
  },
  getString: (key) => getString(getRemoteConfig(), key),
  getBoolean: (key) => getBoolean(getRemoteConfig(), key),
}
