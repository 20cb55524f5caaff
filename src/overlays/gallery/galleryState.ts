import { computed, observable, runInAction } from 'mobx'
import { getMediaPermission, isAllowed } from '@/foundation/permissions/permissions'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { device } from '@/platform/device'
import { type MediaPermission, type PermissionStatus, systemPermissions } from '@/platform/permissions'
import type { GalleryItem } from './galleryItem'
import { mediaStatus } from './mediaStatus'

/** The selection and the permissions of one gallery screen, with the actions of its components. */
export function initGalleryState() {
  const permission = observable.map<MediaPermission, PermissionStatus>()
  /** In the order of selection. */
  const mediaSelected = observable.map<string, GalleryItem>({}, { deep: false })
  let hasAsked = false
  const status = computed(() => mediaStatus(device, (name) => permission.get(name)))
  const size = computed(() => mediaSelected.size)

  const read = async (ask: 'checkMany' | 'requestMany') => {
    const statuses = await systemPermissions[ask](getMediaPermission())
    runInAction(() => permission.merge(statuses))
  }
  const controller = {
    chooseItem: (item: GalleryItem) =>
      runInAction(() => {
        if (!mediaSelected.delete(item.id)) mediaSelected.set(item.id, item)
      }),
    replaceAll: (items: GalleryItem[]) =>
      runInAction(() => mediaSelected.replace(items.map((item) => [item.id, item]))),
    isExistMedia: (id: string) => mediaSelected.has(id),
    mediaSize: () => mediaSelected.size,
    get mediaSizeComputed() {
      return size.get()
    },
    getMedias: () => [...mediaSelected.values()],
    /** Each cell observes only its own position, so a selection re-renders only the badges that change. */
    getIndexSelected: (id: string) =>
      computed(() => (mediaSelected.has(id) ? [...mediaSelected.keys()].indexOf(id) : undefined)),

    /** "unavailable" until the system has answered. */
    get mediaPhotoStatus() {
      return status.get()
    },
    get hasReadPermission() {
      return permission.size > 0
    },
    checkPermission: () => read('checkMany'),
    requestPermission: () => read('requestMany'),
    /**
     * Requests access if it is missing or limited, and resolves with true if the user grants it. Asks only once
     * per screen, because the system dialog sends the app to the background and back, which reloads the list.
     */
    async initHandlePermission(hasItems: boolean) {
      await controller.checkPermission()
      const before = status.get()
      // On Android, this request is the user's only way to share more pictures. iOS offers one itself.
      const mayShareMore = before === 'limited' && (!hasItems || device.platform === 'android')
      if (hasAsked || !(before === 'denied' || mayShareMore)) return false
      hasAsked = true
      await controller.requestPermission()
      return isAllowed(status.get())
    },
    gotoSettings: () => void systemPermissions.openSettings().catch(() => {}),
  }
  return controller
}

export const useController = () => useLocalStateContext<ReturnType<typeof initGalleryState>>()
