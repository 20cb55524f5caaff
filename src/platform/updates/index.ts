import { device } from '@/platform/device'
import { openKeyValueStore } from '@/platform/kv'
import { platformUrl } from '@/platform/postToBackend'
import { isNewerVersion } from './isNewerVersion'
import type { SyncStatus, UpdatePackage, Updates } from './types'

export type { StoreRelease, SyncStatus, UpdatePackage } from './types'

interface Offer {
  storeVersion?: string
  releaseNote?: string
  package?: Partial<UpdatePackage>
}

// A browser has no scripts to install. Only the description of a package is stored, and it passes through the
// same states: offered, pending, running.
const store = openKeyValueStore('updates')

const read = (name: 'running' | 'pending'): UpdatePackage | null =>
  JSON.parse(store.getString(name) ?? 'null')

async function fetchOffer(): Promise<Offer> {
  const response = await fetch(platformUrl('updates'), { cache: 'no-store' })
  if (!response.ok) throw new Error(`The update service answered ${response.status}`)
  return response.json()
}

async function checkForPackage(): Promise<UpdatePackage | null> {
  const offered = (await fetchOffer()).package
  if (!offered) return null
  const known = [read('running'), read('pending')]
  if (known.some((each) => each && each.label === offered.label)) return null
  return {
    isMandatory: false,
    isPending: false,
    failedInstall: false,
    appVersion: device.appVersion,
    ...offered,
  }
}

function startPending() {
  const pending = read('pending')
  if (!pending) return
  store.set('running', JSON.stringify({ ...pending, isPending: false }))
  store.remove('pending')
}

async function install(onStatus: (status: SyncStatus) => void) {
  const found = await checkForPackage()
  if (found?.failedInstall) return onStatus('ignored')
  if (!found) return onStatus(read('pending') ? 'installed' : 'up-to-date')
  onStatus('downloading')
  onStatus('installing')
  store.set('pending', JSON.stringify({ ...found, isPending: true }))
  onStatus('installed')
}

let isSyncing = false

// Loading the page counts as a start of the app, which activates a pending package.
startPending()

export const updates: Updates = {
  getRunningPackage: async () => read('running'),
  getPendingPackage: async () => read('pending'),
  checkForPackage,
  sync: async (_, onStatus) => {
    if (isSyncing) return onStatus('waiting')
    isSyncing = true
    onStatus('checking')
    try {
      await install(onStatus)
    } catch (error) {
      onStatus('error')
      throw error
    } finally {
      isSyncing = false
    }
  },
  restart: () => window.location.reload(),
  checkStore: async (storeUrl, appVersion) => {
    if (!storeUrl) throw new Error('There is no store page to ask')
    const { storeVersion = appVersion, releaseNote = '' } = await fetchOffer()
    return { isNewer: isNewerVersion(storeVersion, appVersion), version: storeVersion, releaseNote }
  },
}
