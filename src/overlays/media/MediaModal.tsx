import { type ComponentType, lazy, type Ref, Suspense, useImperativeHandle, useRef, useState } from 'react'
import { Modal, View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { SheetBoundary } from '../hosts/SheetBoundary'
import type { MediaHost, MediaItem } from '../hosts/types'
import type { MediaViewerProps } from './viewer/MediaViewer'

// Loads the viewer's code when the first item is opened. After a failed load the next opening tries again.
const load = (): ComponentType<MediaViewerProps> => lazy(() => import('./viewer/MediaViewer'))

type Opening = { id: number; mediaList: MediaItem[]; initIndex: number }

/** The app's one full-screen viewer of pictures and videos. */
export function MediaModal({ ref }: { ref: Ref<MediaHost> }) {
  const [Viewer, setViewer] = useState(load)
  const [opening, setOpening] = useState<Opening>()
  const viewer = useRef<{ close(): void }>(null)
  const latest = useRef<{ id: number; wait?: ReturnType<typeof setTimeout> }>({ id: 0 })

  const show = (mediaList: MediaItem[], index = 0) => {
    clearTimeout(latest.current.wait)
    const id = latest.current.id + 1
    const initIndex = Math.max(0, Math.min(index, mediaList.length - 1))
    latest.current = { id, wait: waitForKeyboardHidden(() => setOpening({ id, mediaList, initIndex })) }
  }
  // An older viewer that has finished closing must not close a newer one.
  const closed = (id: number) => setOpening((now) => (now?.id === id ? undefined : now))
  const hide = () => {
    clearTimeout(latest.current.wait)
    if (viewer.current) viewer.current.close()
    else setOpening(undefined)
  }
  useImperativeHandle(ref, () => ({ show, hide }))

  useBackHandler(() => {
    if (opening) hide()
    return !opening
  }, [opening])

  if (!opening) return null
  const { id, mediaList, initIndex } = opening
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={hide}
    >
      <ModalContent style={styles.content}>
        <SheetBoundary
          key={id}
          onFailed={() => {
            setViewer(load)
            closed(id)
          }}
        >
          <Suspense
            fallback={
              <View style={styles.waiting}>
                <LoadingCustom size={32} tintColor={Colors.white_01} />
              </View>
            }
          >
            <Viewer ref={viewer} mediaList={mediaList} initIndex={initIndex} onClosed={() => closed(id)} />
          </Suspense>
        </SheetBoundary>
      </ModalContent>
    </Modal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#303030' },
})
