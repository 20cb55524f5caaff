import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { useTrayPicks } from '@/overlays/attachments/form/useTrayPicks'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'

const MOST_ATTACHMENTS = 3

/** What goes along with a request: pictures of the gallery in the form itself, the rest in the app's attachment tray. */
export function useSupportAttachments() {
  const { uploadAttachmentStore: tray } = useStores()
  const [pictures, setPictures] = useState<GalleryItem[]>([])
  const taken = () => (tray.camera ? 1 : 0)
  useTrayPicks({
    // A new picture takes the place of the last one, new documents that of all others.
    Camera: () => tray.openCameraAttachment(MOST_ATTACHMENTS - pictures.length - tray.storageDoc.length),
    File: () => tray.openFileDocAttachment(MOST_ATTACHMENTS - pictures.length - taken()),
    Storage: () =>
      tray.openStorageMediaAttachment(MOST_ATTACHMENTS - taken() - tray.storageDoc.length, pictures),
    onPictures: setPictures,
  })
  return {
    tray,
    pictures,
    count: () => pictures.length + taken() + tray.storageDoc.length,
    /** A copy, because the tray is emptied when the form is left. */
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
