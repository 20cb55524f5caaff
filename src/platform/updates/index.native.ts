import CodePush, { type Package } from '@revopush/react-native-code-push'
import { applicationId } from 'expo-application'
import { Platform } from 'react-native'
import { buildConstants } from '@/platform/build-constants'
import { isNewerVersion } from './isNewerVersion'
import type { StoreRelease, SyncStatus, UpdatePackage, Updates } from './types'

export type { StoreRelease, SyncStatus, UpdatePackage } from './types'

const { SyncStatus: Status, UpdateState, InstallMode } = CodePush

const statuses: Record<number, SyncStatus> = {
  [Status.CHECKING_FOR_UPDATE]: 'checking',
  [Status.DOWNLOADING_PACKAGE]: 'downloading',
  [Status.INSTALLING_UPDATE]: 'installing',
  [Status.UPDATE_INSTALLED]: 'installed',
  [Status.UPDATE_IGNORED]: 'ignored',
  [Status.UP_TO_DATE]: 'up-to-date',
  [Status.UNKNOWN_ERROR]: 'error',
}

// The native side checks each package's signature against this key, which the build writes into it.
// Without the key anybody's script would run: then nothing is fetched at all.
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

async function readAppStore(): Promise<Omit<StoreRelease, 'isNewer'>> {
  const response = await fetch(`https://itunes.apple.com/lookup?bundleId=${applicationId}&t=${Date.now()}`)
  const [release] = (await response.json()).results
  if (!release?.version) throw new Error('The store does not list this app')
  const { version, releaseNotes = '', fileSizeBytes } = release
  return { version, releaseNote: releaseNotes, sizePackage: Number(fileSizeBytes) }
}

/** The store offers no record: the version is the first bare version text in its page's data. */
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
    await CodePush.sync(
      {
        deploymentKey,
        installMode: InstallMode.ON_NEXT_RESUME,
        mandatoryInstallMode: InstallMode.ON_NEXT_RESTART,
      },
      (status) => onStatus(statuses[status] ?? 'waiting'),
    )
  },
  restart: () => CodePush.restartApp(),
  checkStore: async (storeUrl, appVersion) => {
    const release = await (Platform.OS === 'ios' ? readAppStore() : readPlayStore(storeUrl))
    return { ...release, isNewer: isNewerVersion(release.version, appVersion) }
  },
}
