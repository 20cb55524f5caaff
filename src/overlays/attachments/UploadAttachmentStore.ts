import { applySnapshot, cast, getSnapshot, types } from 'mobx-state-tree'
import { push } from '@/foundation/navigation/navigationService'
import { withSetPropAction } from '@/foundation/state/withSetPropAction'
import type { GalleryItem } from '../gallery/galleryItem'
import { showSnackBar } from '../hosts/calls'
import { type Attachment, AttachmentModel, type AttachmentRecord } from './AttachmentModel'
import { getPathThumbnailVideoById } from './thumbnailPath'
import { txWhyNotUploaded } from './txWhyNotUploaded'
import type { RemoteAttachment } from './uploadTray'

const MOST_ITEMS = 10
const LARGEST_DOCUMENT = 10 * 1024 * 1024

type Attachments = {
  camera: AttachmentRecord | null
  storageDoc: readonly AttachmentRecord[]
  storageMedia: readonly AttachmentRecord[]
}

export type AttachmentSource = 'camera' | 'storage-media' | 'files'

// Loaded on demand: the store exists from app start, but the pickers are only needed once a form is open.
const loadPickers = () => import('./pickAttachments').catch(() => undefined)

const refuse = () => showSnackBar({ txMessage: 'orvex.post.youCannotUploadOverTenFiles' })

/**
 * The attachments that a form is about to send. Picker screens and sheets fill the store while the form is
 * open. A form opened above another one, for example through a notification, has attachments of its own.
 */
export const UploadAttachmentStore = types
  .model('UploadAttachmentStore', {
    camera: types.maybeNull(AttachmentModel),
    /** Not counted, listed or uploaded by this store. */
    gif: types.maybeNull(AttachmentModel),
    storageDoc: types.array(AttachmentModel),
    storageMedia: types.array(AttachmentModel),
  })
  .volatile(() => ({
    isUploading: false,
    /** The last upload failed. Its empty result does not mean that there were no attachments. */
    hasUploadFailed: false,
    /** Identifies the form whose attachments the store contains. */
    form: undefined as object | undefined,
    /** The attachments of the forms below it. */
    below: new Map<object, Attachments>(),
  }))
  .views((self) => ({
    get allAttachmentFormatted() {
      const entry = (source: AttachmentSource) => (item: Attachment) => ({
        fileName: item.filename || 'N/A',
        size: item.size ?? undefined,
        thumbnail: item.thumbnail ?? undefined,
        id: item.id,
        source,
      })
      return [
        ...(self.camera ? [self.camera] : []).map(entry('camera')),
        ...self.storageMedia.map(entry('storage-media')),
        ...self.storageDoc.map(entry('files')),
      ]
    },
    get storageDocCompute() {
      return self.storageDoc.slice()
    },
    getCamera: () => self.camera,
    getStorageDoc: () => self.storageDoc,
    getStorageMedia: () => self.storageMedia,
    getPathThumbnailVideoById,
    /** The attachments of an open form, also while another form covers it. */
    attachmentsOf: (form: object): Attachments | undefined =>
      form === self.form ? getSnapshot(self) : self.below.get(form),
  }))
  .views((self) => ({
    /** How many more items fit. Items that the next pick will replace still take up room. */
    get room() {
      return MOST_ITEMS - self.allAttachmentFormatted.length
    },
  }))
  .actions(withSetPropAction)
  .actions((self) => ({
    setCameraAttachment(item?: AttachmentRecord | null) {
      self.camera = cast(item ?? null)
    },
    setGifAttachment(item?: AttachmentRecord | null) {
      self.gif = cast(item ?? null)
    },
    setStorageMedia(items: AttachmentRecord[]) {
      self.storageMedia = cast(items)
    },
    setStorageDoc(items: AttachmentRecord[]) {
      self.storageDoc = cast(items)
    },
  }))
  .actions((self) => ({
    removeStorageDoc(id: string) {
      self.storageDoc.replace(self.storageDoc.filter((item) => item.id !== id))
    },
    removeStorageMedia(id: string) {
      self.storageMedia.replace(self.storageMedia.filter((item) => item.id !== id))
    },
    clearAllAttachment() {
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    reset() {
      self.form = undefined
      self.below.clear()
      self.clearAllAttachment()
    },

    /** Call when a form gets the focus. */
    openFor(form: object) {
      if (form === self.form) return
      if (self.form) self.below.set(self.form, getSnapshot(self))
      self.form = form
      applySnapshot(self, self.below.get(form) ?? {})
    },

    /** Call when a form unmounts. The form below gets its attachments back. */
    closeFor(form: object) {
      self.below.delete(form)
      if (form !== self.form) return
      const [next, attachments = {}] = [...self.below].at(-1) ?? []
      self.form = next
      applySnapshot(self, attachments)
    },

    removeAttachment(id: string, source: string) {
      if (source === 'camera') self.setCameraAttachment()
      if (source === 'storage-media') self.removeStorageMedia(id)
      if (source === 'files') self.removeStorageDoc(id)
    },

    // A form with a lower limit passes its own `room`.
    async openCameraAttachment(room = self.room) {
      if (room <= 0) return refuse()
      const { form } = self
      const picture = await (await loadPickers())?.pickFromCamera()
      if (picture && form === self.form) self.setCameraAttachment(picture)
    },

    /** The form receives the choice as the app event "selectMediaPhoto" and stores it here. */
    async openStorageMediaAttachment(room = self.room, chosen?: GalleryItem[]) {
      if (room <= (chosen?.length ?? 0)) return refuse()
      // `navigate` would go back to a gallery that a form below has left open.
      push('galleryMedia', { type: 'Photos', limit: room, ...(chosen && { initSelected: chosen }) })
    },

    async openFileDocAttachment(room = self.room) {
      if (room <= 0) return refuse()
      const { form } = self
      const documents = await (await loadPickers())?.pickFromFiles()
      if (!documents || form !== self.form) return
      if (documents.length > room) return refuse()
      const accepted = documents.filter(({ size }) => (size ?? 0) <= LARGEST_DOCUMENT)
      if (accepted.length < documents.length) {
        showSnackBar({ txMessage: 'general.oversizeFile', tOptions: { size: 10 } })
      }
      self.setStorageDoc(accepted)
    },

    /** After a failure the list is empty and `hasUploadFailed` is set: the form must then not be sent. */
    async uploadAttachmentHandler(): Promise<RemoteAttachment[]> {
      self.setProp('isUploading', true)
      self.setProp('hasUploadFailed', false)
      try {
        const tray = getSnapshot(self)
        const { uploadTray } = await import('./uploadTray')
        return await uploadTray(tray)
      } catch (error) {
        self.setProp('hasUploadFailed', true)
        showSnackBar({ txMessage: txWhyNotUploaded(error) })
        return []
      } finally {
        self.setProp('isUploading', false)
      }
    },
  }))

export const createUploadAttachmentStore = () => types.optional(UploadAttachmentStore, {})
