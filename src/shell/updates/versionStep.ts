import type { Instance } from 'mobx-state-tree'
import type { VersionControlStore } from './VersionControlStore'

type Store = Pick<
  Instance<typeof VersionControlStore>,
  | 'storePackage'
  | 'codePushPackage'
  | 'haveNewUpdate'
  | 'isCheckingUpdateInstalled'
  | 'directToStore'
  | 'restartApp'
  | 'syncCodePush'
>

type VersionStep = {
  label: 'codePush.update' | 'codePush.restart' | 'codePush.youreUpdated'
  /** Absent when the app is up to date. */
  act?: () => unknown
}

/** What a person can do next about the app's version, in one place so that the label says what happens. */
export function versionStep(store: Store): VersionStep {
  if (store.storePackage) return { label: 'codePush.update', act: store.directToStore }
  if (store.isCheckingUpdateInstalled) return { label: 'codePush.restart', act: store.restartApp }
  if (!store.haveNewUpdate) return { label: 'codePush.youreUpdated' }
  // A package that could not be installed would only fail again.
  const act = store.codePushPackage?.failedInstall ? () => undefined : store.syncCodePush
  return { label: 'codePush.update', act }
}
