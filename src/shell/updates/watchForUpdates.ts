import { onlineManager } from '@tanstack/react-query'
import { reaction } from 'mobx'
import type { Instance, IStateTreeNode } from 'mobx-state-tree'
import { AppState } from 'react-native'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { getRootStore } from '@/foundation/state/getRootStore'
import { device } from '@/platform/device'
import { canRestart } from '@/shell/composition/canRestart'
import { restartScripts } from '@/shell/links/MyLinking'
import type { VersionControlStore } from './VersionControlStore'

type Store = Omit<Instance<typeof VersionControlStore>, 'afterAttach'> & IStateTreeNode

/**
 * Long enough for a message or link to open its screen, if the user has returned with one, and for Android to
 * report the connection again.
 */
const OPENING_MS = 1500

/**
 * Checks for updates when the sign-in state is known or changes, and each time the app returns to the
 * foreground. If the company forces an update, an alert blocks the app. Returns the cleanup function.
 */
export function watchForUpdates(store: Store) {
  const root = getRootStore(store)
  const { authStore, appSettingsStore } = root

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

  /** The navigation state when the user left the app. */
  let stateLeft: unknown
  let restart: ReturnType<typeof setTimeout> | undefined

  /**
   * Restarts the scripts, unless the user would lose a page that has just opened, or anything else. Without a
   * connection, a restart would lose the loaded pages, and sign out a user whose token has expired.
   */
  function followTimeZone() {
    const isUnchanged = navigationRef.current?.getState() === stateLeft
    if (!isUnchanged || !onlineManager.isOnline()) return
    if (store.mayInterrupt() && canRestart(root)) void restartScripts()
  }

  const returns = AppState.addEventListener('change', (state) => {
    clearTimeout(restart)
    if (state === 'background') stateLeft = navigationRef.current?.getState()
    if (state !== 'active') return
    if (device.hasNewTimeZone()) restart = setTimeout(followTimeZone, OPENING_MS)
    checkAtReturn()
  })
  return () => {
    stop()
    returns.remove()
  }
}
