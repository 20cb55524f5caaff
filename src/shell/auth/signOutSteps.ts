import { applySnapshot, getSnapshot, type IAnyStateTreeNode } from 'mobx-state-tree'
import { queryClient } from '@/foundation/query/queryClient'
import { endSession } from '@/foundation/state/session'
import { appStorage } from '@/foundation/storage/appStorage'
import ImageCacheHelper from '@/overlays/media/ImageCacheHelper'
import { clearVideoPosters } from '@/overlays/media/videoPosterQueue'
import { crashReporter } from '@/platform/crash'
import { files } from '@/platform/files'
import { identity } from '@/platform/identity'
import { imageCache } from '@/platform/image-cache'
import { mediaLibrary } from '@/platform/media-library'
import { push } from '@/platform/push'
import { webCookies } from '@/platform/web-cookies'
import type { RootStoreInstance, Stores } from '@/shell/composition/stores'

type Step = (root: RootStoreInstance) => unknown

/** Stores without user data. All others are reset at sign-out, with their own action if they have one. */
const KEPT: (keyof Stores)[] = [
  'authStore',
  'versionControlStore',
  'bottomNavStore',
  'networkStore',
  'appSettingsStore',
]

const resetStore =
  (name: keyof Stores): Step =>
  (root) => {
    const store = root[name] as { reset?(): void; resetStore?(): void }
    if (store.reset) store.reset()
    else if (store.resetStore) store.resetStore()
    else applySnapshot(root[name] as IAnyStateTreeNode, {})
  }

/** Steps that remove the user's data from the stores. */
export const storeResets = (root: RootStoreInstance): Step[] => [
  endSession,
  ...(Object.keys(getSnapshot(root)) as (keyof Stores)[])
    .filter((name) => name.endsWith('Store') && !KEPT.includes(name))
    .map(resetStore),
  () => root.runGc(),
]

/** Steps that remove the user's data outside the state tree. */
export const cleanUps: Step[] = [
  () => identity.signOut(),
  () => appStorage.clearStorage(),
  () => queryClient.clear(),
  () => ImageCacheHelper.instance.clearCache(),
  () => imageCache.clearDisk(),
  () => clearVideoPosters(),
  () => files.emptyTemporaryFolder(),
  () => mediaLibrary.forgetFiles?.(),
  () => push.deleteToken(),
  () => push.clearShown(),
  () => webCookies.clear(),
]

const report = (error: unknown) => crashReporter.recordError(error)

/** Runs all steps, even if some fail, so that the token and the user's data are removed in any case. */
export function runEach(steps: Step[], root: RootStoreInstance) {
  for (const step of steps) {
    try {
      Promise.resolve(step(root)).catch(report)
    } catch (error) {
      report(error)
    }
  }
}
