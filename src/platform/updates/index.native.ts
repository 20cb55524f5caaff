import CodePush, { type Package } from '@revopush/react-native-code-push'
import { applicationId } from 'expo-application'
import { Platform } from 'react-native'
import { buildConstants } from '@/platform/build-constants'
import { isNewerVersion } from './isNewerVersion'
import type { StoreRelease, SyncStatus, UpdatePackage, Updates } from './types'

export type { StoreRelease, SyncStatus, UpdatePackage } from './types'

const { UpdateState, InstallMode } = CodePush

// The native code verifies the signature of a package with this key, which is part of the build. Without the
// key it would run any script, so no update is fetched at all.
const canVerify = Boolean(buildConstants.UPDATE_PUBLIC_KEY)

const describe = (found: Package | null): UpdatePackage | null =>
  found && {
    isMandatory: found.isMandatory,
    isPending: found.isPending,
    failedInstall: found.failedInstall,
    appVersion: found.appVersion,
    label: found.label,
    description: found.description,
    packageSize: found.packageSize,
  }

async function install(deploymentKey: string | undefined, onStatus: (status: SyncStatus) => void) {
  onStatus('checking')
  const found = await CodePush.checkForUpdate(deploymentKey)
  if (!found || found.failedInstall) {
    const pending = await CodePush.getUpdateMetadata(UpdateState.PENDING)
    return onStatus(pending ? 'installed' : 'up-to-date')
  }
  onStatus('downloading')
  const update = await found.download()
  // The native code does not verify a plain script that comes instead of a package. Only a package that was
  // unpacked, and thereby verified, has a `bundlePath`.
  if (!('bundlePath' in update)) throw new Error('The update is not a signed package')
  onStatus('installing')
  // Android also resumes the app after a file picker or a permission request, and a restart would then lose
  // the page and its input.
  await update.install(InstallMode.ON_NEXT_RESTART)
  onStatus('installed')
}

let isSyncing = false

async function readAppStore(): Promise<Omit<StoreRelease, 'isNewer'>> {
  const response = await fetch(`https://itunes.apple.com/lookup?bundleId=${applicationId}&t=${Date.now()}`)
  const [release] = (await response.json()).results
  if (!release?.version) throw new Error('The store does not list this app')
  const { version, releaseNotes = '', fileSizeBytes } = release
  return { version, releaseNote: releaseNotes, sizePackage: Number(fileSizeBytes) }
}

/** The Play Store has no API for this. The version is the first version number in the data of its page. */
async function readPlayStore(storeUrl: string): Promise<Omit<StoreRelease, 'isNewer'>> {
  const response = await fetch(storeUrl)
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await response.text())?.[1]
  if (!response.ok || !version) throw new Error('The store does not tell the version')
  return { version, releaseNote: '' }
}

export const updates: Updates = {
  getRunningPackage: async () => describe(await CodePush.getUpdateMetadata(UpdateState.RUNNING)),
  getPendingPackage: async () => describe(await CodePush.getUpdateMetadata(UpdateState.PENDING)),
  checkForPackage: async (deploymentKey) =>
    canVerify ? describe(await CodePush.checkForUpdate(deploymentKey)) : null,
  sync: async (deploymentKey, onStatus) => {
    if (!canVerify) return onStatus('up-to-date')
    if (isSyncing) return onStatus('waiting')
    isSyncing = true
    try {
      await install(deploymentKey, onStatus)
    } catch (error) {
      onStatus('error')
      throw error
    } finally {
      isSyncing = false
    }
  },
  restart: () => CodePush.restartApp(),
  checkStore: async (storeUrl, appVersion) => {
    const release = await (Platform.OS === 'ios' ? readAppStore() : readPlayStore(storeUrl))
    return { ...release, isNewer: isNewerVersion(release.version, appVersion) }
  },
}
