import { reaction } from 'mobx'
import type { Instance, IStateTreeNode } from 'mobx-state-tree'
import { AppState } from 'react-native'
import { getRootStore } from '@/foundation/state/getRootStore'
import type { VersionControlStore } from './VersionControlStore'

type Store = Omit<Instance<typeof VersionControlStore>, 'afterAttach'> & IStateTreeNode

/**
 * Checks for updates when the sign-in state is known or changes, and each time the app returns to the
 * foreground. If the company forces an update, an alert blocks the app. Returns the cleanup function.
 */
export function watchForUpdates(store: Store) {
  const { authStore, appSettingsStore } = getRootStore(store)

  function checkAtEntry() {
    store.updateIsForceUpdate(appSettingsStore.getRemoteConfigBoolean('required_force_update'))
    const url = store.getStoreUrl()
    if (store.isForceUpdateEnable && url) store.openAlertForceUpdate(url)
    else store.checkForUpdate()
  }

  function checkAtReturn() {
    store.checkForUpdate()
    if (store.isForceUpdateEnable && !store.isShowAlert) {
      store.openAlertForceUpdate(store.getStoreUrl())
    } else if (store.isCheckingUpdateInstalled && store.isRestartMandatory) {
      store.notifyPopupUpdate({ type: 'code-push' })
    }
  }

  const decision = () =>
    appSettingsStore.remoteConfigActivated && authStore.appState !== 'authenticating'
      ? authStore.appState
      : undefined
  const stop = reaction(decision, (state) => state && checkAtEntry(), { fireImmediately: true })
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active') checkAtReturn()
  })
  return () => {
    stop()
    returns.remove()
  }
}
