import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { FileAttachment } from '@/overlays/attachments/form/FileAttachment'
import { FormAttachButton } from '@/overlays/attachments/form/FormAttachButton'
import { UploadAttachmentStore } from '@/overlays/attachments/UploadAttachmentStore'
import { ErrorComponent, LoadingComponent } from '@/overlays/files/ViewerStates'
import { GalleryMedia } from '@/overlays/gallery/GalleryMedia'
import GalleryMediaScreen from '@/overlays/gallery/GalleryMediaScreen'
import { StorageMediaSke } from '@/overlays/gallery/StorageMediaSke'
import type { CatalogueEntry } from '../types'

const Tray = observer(function Tray() {
  const [tray] = useState(() => UploadAttachmentStore.create())
  const picks: Record<string, () => Promise<void>> = {
    Camera: tray.openCameraAttachment,
    Storage: tray.openStorageMediaAttachment,
    File: tray.openFileDocAttachment,
  }
  useEventEmitter('selectAttachmentOption', (option: string) => picks[option]?.())
  useEventEmitter('selectMediaPhoto', tray.setStorageMedia)
  return (
    <View style={styles.column}>
      <FormAttachButton />
      {tray.allAttachmentFormatted.map(({ id, fileName, size, source }) => (
        <FileAttachment
          key={source + id}
          fileName={fileName}
          size={size}
          removeAble
          onPressRemove={() => tray.removeAttachment(id, source)}
        />
      ))}
    </View>
  )
})

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="#8fbcd4" d="M0 0h9v9H0z"/><path fill="#3d6b4f" d="m0 9 4-5 2 2 1-1 2 2v2z"/></svg>',
)}`
const item = {
  id: '1',
  filename: 'hill.jpg',
  mime: 'image',
  path: picture,
  thumbnail: picture,
  origin: 'storage' as const,
}

function Cells() {
  const [place, setPlace] = useState<number | undefined>(2)
  const toggle = () => setPlace(place === undefined ? 2 : undefined)
  return (
    <View style={styles.row}>
      {[item, { ...item, duration: 83 }].map((data, index) => (
        <View key={index} style={styles.cell}>
          <GalleryMedia data={data} selectedIndex={index ? undefined : place} onSelect={toggle} />
        </View>
      ))}
    </View>
  )
}

/** Uses the gallery like the app's screens: an event delivers the selection after the gallery has closed. */
function Gallery({ limit }: { limit: number }) {
  const [isOpen, setIsOpen] = useState(false)
  const [chosen, setChosen] = useState<{ id: string }[]>([])
  useEventEmitter('selectMediaPhoto', setChosen)
  if (!isOpen) {
    return (
      <View style={styles.column}>
        <Button.Text label={`Open, limit ${limit}`} onPress={() => setIsOpen(true)} />
        <BaseText testID="chosen">{chosen.map(({ id }) => id).join(', ') || 'Nothing chosen'}</BaseText>
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      <GalleryMediaScreen route={{ params: { limit } }} navigation={{ goBack: () => setIsOpen(false) }} />
    </View>
  )
}

export const entries: CatalogueEntry[] = [
  { name: 'Tray filled from the camera, the gallery and the files', render: () => <Tray /> },
  { name: 'Gallery', render: () => <Gallery limit={3} /> },
  { name: 'Gallery for one', render: () => <Gallery limit={1} /> },
  { name: 'Gallery cells: chosen, a video', render: Cells },
  { name: 'Gallery while it loads', render: () => <StorageMediaSke /> },
  {
    name: 'File viewer: loading, failed',
    render: () => (
      <View style={styles.column}>
        <View style={styles.screen}>
          <LoadingComponent />
        </View>
        <View style={styles.screen}>
          <ErrorComponent onPress={() => {}} />
        </View>
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', gap: 2 },
  cell: { width: 120 },
  screen: { height: 480 },
})
