import { push } from '@/foundation/navigation/navigationService'
import { currentRootStore } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { CreateFeedState } from './CreateFeedState'
import type { UnsentPost } from './unsentPosts'

const MOST_ATTACHMENTS = 30
const LARGEST_DOCUMENT = 10 * 1024 * 1024

const loadPickers = () => import('@/overlays/attachments/pickAttachments').catch(() => undefined)
const refuse = () => showSnackBar({ txMessage: 'orvex.post.youCannotUploadOverTenFiles' })

/**
 * Picks the attachments of a post. A new selection replaces the previous one of the same kind. The camera
 * picture and the documents are kept in `uploadAttachmentStore`, whose own pickers allow fewer items.
 */
export function createAttachmentPickers(state: CreateFeedState) {
  const tray = () => currentRootStore().uploadAttachmentStore
  const cameraCount = () => (tray().camera ? 1 : 0)
  // A picture that arrives after the composer has closed must not be added to another form.
  const isOpen = () => tray().form === state
  const openTray = () => tray().openFor(state)
  return {
    /** Call when the composer gets the focus. */
    openTray,
    /** Call on mount. Restores the attachments of an unsent post, and returns the cleanup function. */
    holdTray(unsent?: UnsentPost) {
      openTray()
      if (unsent) {
        tray().setCameraAttachment(unsent.cameraImage)
        tray().setStorageDoc(unsent.fileAttachments)
      }
      return () => tray().closeFor(state)
    },

    async setCameraAttachment() {
      if (state.storageMedia.length + tray().storageDoc.length >= MOST_ATTACHMENTS) return refuse()
      const picture = await (await loadPickers())?.pickFromCamera()
      if (picture && isOpen()) tray().setCameraAttachment(picture)
    },

    /** The screen receives the selection as the app event "selectMediaPhoto". */
    setStorageMediaAttachment() {
      const limit = MOST_ATTACHMENTS - tray().storageDoc.length - cameraCount()
      if (limit <= 0) return refuse()
      push('galleryMedia', {
        type: 'All',
        limit,
        initSelected: state.storageMedia.map((item) => ({ ...item })),
      })
    },

    async setStorageFileAttachment() {
      if (state.storageMedia.length >= MOST_ATTACHMENTS) return refuse()
      const picked = await (await loadPickers())?.pickFromFiles()
      if (!picked || !isOpen()) return
      if (picked.length + state.storageMedia.length + cameraCount() > MOST_ATTACHMENTS) return refuse()
      const accepted = picked.filter(({ size }) => (size ?? 0) <= LARGEST_DOCUMENT)
      if (accepted.length < picked.length) {
        showSnackBar({ txMessage: 'general.oversizeFile', tOptions: { size: '10' } })
      }
      tray().setStorageDoc(accepted.map((document) => ({ ...document, mime: 'File' })))
    },

    removeDocAttachment: (id: string) => tray().removeStorageDoc(id),
  }
}
