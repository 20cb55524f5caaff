import { Image } from 'expo-image'
import { queryClient } from '@/foundation/query/queryClient'
import { appStorage } from '@/foundation/storage/appStorage'
import ImageCacheHelper from '@/overlays/media/ImageCacheHelper'
import { clearVideoPosters } from '@/overlays/media/videoPosterQueue'
import { crashReporter } from '@/platform/crash'
import { identity } from '@/platform/identity'
import { push } from '@/platform/push'
import { webCookies } from '@/platform/web-cookies'
import type { RootStoreInstance } from '@/shell/composition/stores'

type Step = (root: RootStoreInstance) => unknown

/** What the stores hold of the person. */
export const storeResets: Step[] = [
  (root) => root.uploadAttachmentStore.reset(),
  (root) => root.wikiStore.reset(),
  (root) => root.homeStore.reset(),
  (root) => root.userStore.reset(),
  (root) => root.notificationStore.reset(),
  (root) => root.aiChatbotStore.resetStore(),
  (root) => root.hrProfileStore.reset(),
  (root) => root.faceEnrollmentStore.resetStore(),
  (root) => root.expenseStore.resetStore(),
  (root) => root.faceEnrollmentParkingStore.resetStore(),
  // The next person on this phone must not see these either.
  (root) => root.globalSearchStore.reset(),
  (root) => root.configStore.reset(),
  (root) => root.runGc(),
]

/** What lives outside the state tree. */
export const cleanUps: Step[] = [
  () => identity.signOut(),
  () => appStorage.clearStorage(),
  () => queryClient.clear(),
  () => ImageCacheHelper.instance.clearCache(),
  () => Image.clearDiskCache(),
  () => clearVideoPosters(),
  () => push.deleteToken(),
  () => webCookies.clear(),
]

const report = (error: unknown) => crashReporter.recordError(error)

/** Each step stands alone: whatever fails, the token and the person's data must not survive. */
export function runEach(steps: Step[], root: RootStoreInstance) {
  for (const step of steps) {
    try {
      Promise.resolve(step(root)).catch(report)
    } catch (error) {
      report(error)
    }
  }
}
