import { addDisposer, types } from 'mobx-state-tree'
import { buildConfig } from '@/foundation/config/buildConfig'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { getRootStore } from '@/foundation/state/getRootStore'
import { appStorage } from '@/foundation/storage/appStorage'
import { i18n } from '@/i18n/i18n'
import { rootSheetRef, showBottomSheet } from '@/overlays/hosts/calls'
import { showAlert } from '@/platform/alert'
// Not from the folder, which would also load the native service at the start of the app.
import { taskQueue } from '@/platform/background-task/taskQueue'
import { crashReporter } from '@/platform/crash'
import { openUrl } from '@/platform/open-url'
import { type StoreRelease, type SyncStatus, type UpdatePackage, updates } from '@/platform/updates'
import { canRestart } from '@/shell/composition/canRestart'
import { restartScripts } from '@/shell/links/MyLinking'
import { offerRelease, unclosable } from './offerRelease'
import { watchForUpdates } from './watchForUpdates'

const IS_SEEN_VERSION = '@IS_SEEN_VERSION'
/** The newest release and package that were found so far. */
const FOUND_VERSIONS = '@FOUND_VERSIONS'
const RESTART_CODE_PUSH = '@RESTART_CODE_PUSH'

export type StorePackage = Omit<StoreRelease, 'isNewer'>

type FoundUpdate =
  | { type: 'store'; storePackage: StorePackage; codePushPackage?: undefined }
  | { type: 'code-push'; codePushPackage: UpdatePackage; storePackage?: undefined }

type UpdateNews = { type: 'store'; storePackage: StorePackage } | { type: 'code-push' }

const openStore = (url: string) => openUrl(url).catch((error) => crashReporter.recordError(error))

/** Finds newer versions of the app, in the store and over the air, and decides when to notify the user. */
export const VersionControlStore = types
  .model('VersionControlStore', {
    /** The newer release in the store. */
    storePackage: types.frozen<StorePackage | undefined>(),
    /** The release in the store when it is not newer than this app. */
    currentStorePackage: types.frozen<StorePackage | undefined>(),
    isSeenCurrentVersion: types.optional(
      types.boolean,
      () => appStorage.getBoolean(IS_SEEN_VERSION) ?? false,
    ),
    /** The package that the update service offers. */
    codePushPackage: types.frozen<UpdatePackage | undefined>(),
    /** The running package, or else the one that is installed and waits for a restart. */
    currentCodePushPackage: types.frozen<UpdatePackage | undefined>(),
  })
  .volatile(() => ({
    haveNewUpdate: false,
    /** A package is installed and waits for a restart. */
    isCheckingUpdateInstalled: false,
    /** A mandatory package was found. A later check that finds a store release clears `codePushPackage`. */
    isRestartMandatory: false,
    isForceUpdateEnable: false,
    isShowAlert: false,
    isDownloadingPackage: false,
    isNewUpdateStore: false,
  }))
  .actions((self) => ({
    seenCurrentVersion(seen: boolean) {
      self.isSeenCurrentVersion = seen
      appStorage.saveBoolean(IS_SEEN_VERSION, seen)
    },
    checkForUpdateSuccess({ storePackage, codePushPackage }: FoundUpdate) {
      self.storePackage = storePackage
      self.codePushPackage = codePushPackage
      self.haveNewUpdate = true
      if (codePushPackage?.isMandatory) self.isRestartMandatory = true
    },
    updateCurrentVersionStore(release: StorePackage) {
      self.currentStorePackage = release
    },
    updateIsShowAlert(isShown: boolean) {
      self.isShowAlert = isShown
    },
    updateIsNewUpdateStore(isNew: boolean) {
      self.isNewUpdateStore = isNew
    },
    updateIsForceUpdate(isForced: boolean) {
      self.isForceUpdateEnable = isForced
    },
    updateIsDownloading(isDownloading: boolean) {
      self.isDownloadingPackage = isDownloading
    },
    restartIsDue() {
      appStorage.saveBoolean(RESTART_CODE_PUSH, true)
      self.isCheckingUpdateInstalled = true
    },
  }))
  .views((self) => ({
    getStoreUrl: () => getRootStore(self).appSettingsStore.getRemoteConfigString('STORE_URL'),
    /**
     * Whether a sheet or a restart disturbs nothing: no open sheet, no screen above the tabs, where the user may
     * be writing, and no upload of a post.
     */
    mayInterrupt: () =>
      getRootStore(self).authStore.appState === 'in-app' &&
      !rootSheetRef.current?.isOpen &&
      navigationRef.current?.getRootState()?.routes.at(-1)?.name === 'bottomTab' &&
      taskQueue.isIdle(),
  }))
  .actions((self) => ({
    directToStore() {
      void openStore(self.getStoreUrl())
    },
    updateCurrentVersionCodePush(current: UpdatePackage) {
      self.currentCodePushPackage = current
      if (current.isPending) self.restartIsDue()
    },
    restartApp() {
      self.seenCurrentVersion(true)
      void restartScripts()
    },
    /**
     * Blocks the app with an alert that has no other button. `watchForUpdates` opens it again each time the
     * app returns to the foreground.
     */
    openAlertForceUpdate(url: string) {
      if (!url) return
      self.updateIsShowAlert(true)
      const text = (name: string) => i18n.t(`appSettings.forceUpdateAlert.${name}`)
      const onPress = () => {
        void openStore(url)
        self.updateIsShowAlert(false)
      }
      showAlert(text('title'), text('message'), [{ text: text('updateNow'), onPress }], { cancelable: false })
    },
  }))
  .actions((self) => ({
    notifyPopupUpdate(news: UpdateNews) {
      // The next return to the app tries again.
      if (!self.mayInterrupt()) return
      if (news.type === 'store') offerRelease(news.storePackage.version, self.directToStore)
      else if (canRestart(getRootStore(self)))
        showBottomSheet('codePushUpdate', { props: { onConfirm: self.restartApp }, options: unclosable })
    },
  }))
  .actions((self) => {
    const forgetRestart = () => appStorage.removeItem(RESTART_CODE_PUSH)
    const effects: Partial<Record<SyncStatus, () => void>> = {
      downloading: () => self.updateIsDownloading(true),
      installed: () => {
        // A newer release in the store makes the restart pointless for now.
        if (self.codePushPackage?.isMandatory && !self.isNewUpdateStore) {
          self.notifyPopupUpdate({ type: 'code-push' })
        }
        self.restartIsDue()
        self.updateIsDownloading(false)
      },
      ignored: forgetRestart,
      'up-to-date': forgetRestart,
      error: () => self.updateIsDownloading(false),
    }
    return { syncStatusCallBack: (status: SyncStatus) => effects[status]?.() }
  })
  .actions((self) => ({
    async syncCodePush() {
      try {
        await updates.sync(buildConfig.revoPushDeploymentKey, self.syncStatusCallBack)
      } catch {
        self.updateIsDownloading(false)
      }
    },
  }))
  .actions((self) => {
    async function checkPackages() {
      const running = await updates.getRunningPackage()
      const current = running ?? (await updates.getPendingPackage())
      if (current) self.updateCurrentVersionCodePush(current)
    }

    /** Marks a newly found version as not seen, once per version. */
    function tellOf(kind: FoundUpdate['type'], version = '') {
      const found = appStorage.getObject<Record<string, string>>(FOUND_VERSIONS)
      if (found?.[kind] === version) return
      appStorage.saveObject(FOUND_VERSIONS, { ...found, [kind]: version })
      self.seenCurrentVersion(false)
    }

    async function checkStore(storeUrl: string) {
      const { isNewer, ...storePackage } = await updates.checkStore(storeUrl, buildConfig.currentVersion)
      self.updateIsNewUpdateStore(isNewer)
      if (!isNewer) return self.updateCurrentVersionStore(storePackage)
      tellOf('store', storePackage.version)
      self.checkForUpdateSuccess({ type: 'store', storePackage })
      self.notifyPopupUpdate({ type: 'store', storePackage })
    }

    async function checkOffer() {
      const codePushPackage = await updates.checkForPackage(buildConfig.revoPushDeploymentKey)
      if (!codePushPackage) {
        // Keep the version marked as not seen if the store check has just found a newer release.
        if (!self.isNewUpdateStore) self.seenCurrentVersion(true)
        return
      }
      tellOf('code-push', codePushPackage.label)
      self.checkForUpdateSuccess({ type: 'code-push', codePushPackage })
      await self.syncCodePush()
    }

    async function check(storeUrl: string) {
      await checkPackages()
      await checkStore(storeUrl)
      await checkOffer()
    }

    return {
      checkForUpdate() {
        // Errors are ignored, because the next return to the app checks again.
        check(self.getStoreUrl()).catch(() => undefined)
      },
    }
  })
  .actions((self) => ({
    afterAttach() {
      addDisposer(self, watchForUpdates(self))
    },
  }))

export const createVersionControlStore = () => types.optional(VersionControlStore, {})
