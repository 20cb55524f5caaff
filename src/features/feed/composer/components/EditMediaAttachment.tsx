import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Header } from '@/design-system/headers/Header'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { MovingView } from '@/design-system/layout/MovingView'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { convertStringToDuration } from '@/foundation/helpers/figures'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'
import { SingleThumbnail } from '@/overlays/media/SingleThumbnail'
import { device } from '@/platform/device'

type Props = {
  mediaList: GalleryItem[]
  /** Called with the remaining items, or without a list if the user discards the changes. */
  onClose: (media?: GalleryItem[]) => void
}

const isFromCamera = (item: AttachmentRecord) => item.origin === 'camera'

/** Removes pictures and videos from the post. The changes apply only when the user presses Done. */
export function EditMediaAttachment({ mediaList, onClose }: Props) {
  const tray = useStores().uploadAttachmentStore
  const { safeAreaInsets } = useCustomInset()
  const [before] = useState<AttachmentRecord[]>(() => [
    ...(tray.camera ? [getSnapshot(tray.camera) as AttachmentRecord] : []),
    ...mediaList,
  ])
  const [left, setLeft] = useState(before)

  const finish = () => {
    onClose(left.filter((item) => !isFromCamera(item)) as GalleryItem[])
    if (before.some(isFromCamera) && !left.some(isFromCamera)) tray.setCameraAttachment()
  }
  return (
    <ModalContent style={styles.root}>
      <Header
        hasBorderBottom
        txTitle="general.edit"
        leftIconType="close"
        // On iOS the modal is a card below the status bar. On other platforms it covers the whole screen.
        headerStatusBarHeight={device.os === 'ios' ? 0 : safeAreaInsets.top}
        onPress={onClose}
        headerRight={() => (
          <Button.Text
            multilangLabel="general.done"
            disabled={left.length === before.length}
            labelStyle={styles.done}
            style={styles.right}
            onPress={finish}
          />
        )}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: safeAreaInsets.bottom }]}>
        {left.map((item) => (
          <MovingView key={item.path}>
            <SingleThumbnail
              media={{
                type: item.mime?.includes('video') ? 'video' : 'image',
                path: item.path,
                thumbnail: item.thumbnail ?? undefined,
              }}
              width={deviceWidth}
              height={250}
            />
            <Touchable
              hitSlop={8}
              accessibilityLabel={translate('general.remove')}
              style={styles.remove}
              onPress={() => setLeft(left.filter((other) => other !== item))}
            >
              <CloseOutlinedIcon width={12} color={Colors.white_01} />
            </Touchable>
            {item.duration ? (
              <View style={styles.duration}>
                <BaseText textColor={Colors.white_01}>
                  {convertStringToDuration(String(item.duration))}
                </BaseText>
              </View>
            ) : null}
          </MovingView>
        ))}
      </ScrollView>
    </ModalContent>
  )
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.white_01 },
  right: { marginRight: Spacing.L, marginBottom: Spacing.S },
  done: { color: Colors.orange_01 },
  list: { gap: Spacing.XXS },
  remove: {
    position: 'absolute',
    top: Spacing.L,
    right: Spacing.L,
    padding: Spacing.XS,
    borderRadius: Radius.L,
    backgroundColor: Colors.black_03,
  },
  duration: {
    position: 'absolute',
    right: Spacing.L,
    bottom: Spacing.L,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderRadius: Radius.M,
    backgroundColor: Colors.black_03,
    opacity: 0.8,
  },
})
