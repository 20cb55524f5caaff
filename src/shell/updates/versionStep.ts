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

/** The next step of an update. Label and action are chosen together, so that they always match. */
export function versionStep(store: Store): VersionStep {
  if (store.storePackage) return { label: 'codePush.update', act: store.directToStore }
  if (store.isCheckingUpdateInstalled) return { label: 'codePush.restart', act: store.restartApp }
  if (!store.haveNewUpdate) return { label: 'codePush.youreUpdated' }
  // Do not offer a failed package again, because its installation would only fail again.
  const act = store.codePushPackage?.failedInstall ? () => undefined : store.syncCodePush
  return { label: 'codePush.update', act }
}
