import { device } from '@/platform/device'
import { openKeyValueStore } from '@/platform/kv'
import { platformUrl } from '@/platform/postToBackend'
import { isNewerVersion } from './isNewerVersion'
import type { UpdatePackage, Updates } from './types'

export type { StoreRelease, SyncStatus, UpdatePackage } from './types'

interface Offer {
  storeVersion?: string
  releaseNote?: string
  package?: Partial<UpdatePackage>
}

// There are no other scripts to install in a browser: a package is only its description, which goes the
// same way from offered to waiting to running.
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
  const pending = store.getString('pending')
  if (!pending) return
  store.set('running', JSON.stringify({ ...JSON.parse(pending), isPending: false }))
  store.remove('pending')
}

// Opening the page is a start of the app.
startPending()

export const updates: Updates = {
  getRunningPackage: async () => read('running'),
  getPendingPackage: async () => read('pending'),
  checkForPackage,
  sync: async (_, onStatus) => {
    onStatus('checking')
    try {
      const found = await checkForPackage()
      if (!found) return onStatus('up-to-date')
      onStatus('downloading')
      onStatus('installing')
      store.set('pending', JSON.stringify({ ...found, isPending: true }))
      onStatus('installed')
    } catch (error) {
      onStatus('error')
      throw error
    }
  },
  restart: () => window.location.reload(),
  checkStore: async (_, appVersion) => {
    const { storeVersion = appVersion, releaseNote = '' } = await fetchOffer()
    return { isNewer: isNewerVersion(storeVersion, appVersion), version: storeVersion, releaseNote }
  },
}
