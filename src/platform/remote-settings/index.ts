import { platformUrl } from '@/platform/postToBackend'
import type { RemoteSettings } from './types'

let active: Record<string, unknown> = {}

const getString = (key: string) => String(active[key] ?? '')

export const remoteSettings: RemoteSettings = {
  fetchAndActivate: async () => {
    const response = await fetch(platformUrl('remote-settings'), { cache: 'no-store' })
    if (!response.ok) throw new Error(`Remote settings answered ${response.status}`)
    active = await response.json()
  },
  getString,
  getBoolean: (key) => /^(1|true|t|yes|y|on)$/i.test(getString(key)),
}
