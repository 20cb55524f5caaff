/** An over-the-air package as the update service describes it. */
export interface UpdatePackage {
  isMandatory: boolean
  /** Installed, and waiting for a restart. */
  isPending: boolean
  failedInstall: boolean
  appVersion: string
  label?: string
  description?: string
  packageSize?: number
}

export type SyncStatus =
  | 'checking'
  | 'downloading'
  | 'installing'
  | 'installed'
  | 'ignored'
  | 'up-to-date'
  | 'error'
  /** Another sync is already running, or the user is being asked. */
  | 'waiting'

export interface StoreRelease {
  isNewer: boolean
  version: string
  releaseNote: string
  sizePackage?: number
}

export interface Updates {
  getRunningPackage(): Promise<UpdatePackage | null>
  getPendingPackage(): Promise<UpdatePackage | null>
  checkForPackage(deploymentKey?: string): Promise<UpdatePackage | null>
  /** Installs the offered package, which starts with the next start of the app. */
  sync(deploymentKey: string | undefined, onStatus: (status: SyncStatus) => void): Promise<void>
  restart(): void
  /** Reads the latest version from the app store. Rejects if the store does not report one. */
  checkStore(storeUrl: string, appVersion: string): Promise<StoreRelease>
}
