import { buildConstants } from '@/platform/build-constants'
import { openKeyValueStore } from '@/platform/kv'
import type { Device } from './types'

export const device: Device = {
  os: 'web',
  platform: 'android',
  apiLevel: 0,
  localeId: globalThis.navigator?.language?.replace(/-(?=[A-Z]{2}$)/, '_') ?? 'en',
  appVersion: buildConstants.APP_VERSION ?? '1.0.0',
  isEmulator: false,
  hasNewTimeZone: () => false,
  getUniqueId: async () => {
    const store = openKeyValueStore('device')
    const id = store.getString('id') ?? Math.random().toString(36).slice(2) + Date.now().toString(36)
    store.set('id', id)
    return id
  },
  getUserAgent: async () => undefined,
}
