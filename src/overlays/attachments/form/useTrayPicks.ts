import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'

export type TrayPicks = {
  /** Handlers for the options of the sheet "selectAttachment". */
  Camera: () => unknown
  Storage: () => unknown
  File: () => unknown
  /** Receives the items chosen in the gallery. */
  onPictures: (pictures: GalleryItem[]) => unknown
}

const isSource = (option: string): option is 'Camera' | 'Storage' | 'File' =>
  ['Camera', 'Storage', 'File'].includes(option)

/**
 * Stores picked attachments in the app's `uploadAttachmentStore` while the form's screen is focused. A form
 * that keeps some attachments elsewhere passes its own handlers.
 */
export function useTrayPicks(own: Partial<TrayPicks> = {}) {
  const { uploadAttachmentStore: tray } = useStores()
  const navigation = useNavigation()
  const picks = useRef<TrayPicks>(undefined)
  picks.current = {
    Camera: tray.openCameraAttachment,
    Storage: tray.openStorageMediaAttachment,
    File: tray.openFileDocAttachment,
    onPictures: tray.setStorageMedia,
    ...own,
  }
  // Forms on covered screens receive these events too.
  useEventEmitter('selectAttachmentOption', (option) => {
    if (navigation.isFocused() && isSource(option)) picks.current?.[option]()
  })
  useEventEmitter('selectMediaPhoto', (pictures) => {
    if (navigation.isFocused()) picks.current?.onPictures(pictures)
  })
  useFocusEffect(useCallback(() => tray.openFor(picks), [tray]))
  useEffect(() => () => tray.closeFor(picks), [tray])
  return {
    tray,
    /** The number of attachments in the store, also while another form covers this one. */
    count() {
      const { camera, storageMedia = [], storageDoc = [] } = tray.attachmentsOf(picks) ?? {}
      return (camera ? 1 : 0) + storageMedia.length + storageDoc.length
    },
  }
}
