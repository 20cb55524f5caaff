import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'

export type TrayPicks = {
  /** What each line of the sheet "selectAttachment" opens. */
  Camera: () => unknown
  Storage: () => unknown
  File: () => unknown
  /** Takes what was chosen in the gallery. */
  onPictures: (pictures: GalleryItem[]) => unknown
}

const isSource = (option: string): option is 'Camera' | 'Storage' | 'File' =>
  ['Camera', 'Storage', 'File'].includes(option)

/**
 * Fills the app's attachment tray with what is picked while the form's screen is the one in front, and empties it when
 * the form goes. A form that keeps some of it elsewhere hands in its own ways to pick.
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
  // Covered forms hear these events too.
  useEventEmitter('selectAttachmentOption', (option) => {
    if (navigation.isFocused() && isSource(option)) picks.current?.[option]()
  })
  useEventEmitter('selectMediaPhoto', (pictures) => {
    if (navigation.isFocused()) picks.current?.onPictures(pictures)
  })
  useEffect(() => tray.clearAllAttachment, [tray])
  return tray
}
