import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { useTrayPicks } from '@/overlays/attachments/form/useTrayPicks'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'

const MOST_ATTACHMENTS = 3

/**
 * The attachments of a request. Pictures from the gallery are stored in the form, camera photos and documents
 * in the app's `uploadAttachmentStore`.
 */
export function useSupportAttachments() {
  const { uploadAttachmentStore: tray } = useStores()
  const [pictures, setPictures] = useState<GalleryItem[]>([])
  const taken = () => (tray.camera ? 1 : 0)
  const { count } = useTrayPicks({
    // A new photo replaces the previous one, and new documents replace all previous ones, so the replaced
    // items do not count towards the limit.
    Camera: () => tray.openCameraAttachment(MOST_ATTACHMENTS - pictures.length - tray.storageDoc.length),
    File: () => tray.openFileDocAttachment(MOST_ATTACHMENTS - pictures.length - taken()),
    Storage: () =>
      tray.openStorageMediaAttachment(MOST_ATTACHMENTS - taken() - tray.storageDoc.length, pictures),
    onPictures: setPictures,
  })
  return {
    tray,
    pictures,
    count: () => pictures.length + count(),
    /** Returns a copy, because the store gets the attachments of the form below when this one unmounts. */
    all() {
      const { camera, storageDoc } = getSnapshot(tray)
      return [...(camera ? [camera] : []), ...pictures, ...storageDoc]
    },
    removeMediaAttachment: (id: string, origin: string) =>
      origin === 'camera'
        ? tray.setCameraAttachment()
        : setPictures((kept) => kept.filter((picture) => picture.id !== id)),
  }
}
export type SupportAttachmentsState = ReturnType<typeof useSupportAttachments>
