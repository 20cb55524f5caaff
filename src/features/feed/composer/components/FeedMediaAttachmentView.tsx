import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { hexColorWithOpacity } from '@/foundation/helpers/figures'
import { useStores } from '@/foundation/state/useStores'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import { useLocalState } from '../model/createComposer'

/** The pictures and videos of the post, beginning with the one taken by the camera. */
export const FeedMediaAttachmentView = observer(function FeedMediaAttachmentView({
  onPressEdit,
}: {
  onPressEdit: () => void
}) {
  const { camera } = useStores().uploadAttachmentStore
  const media = [...(camera ? [camera] : []), ...useLocalState().storageMedia].map((item) => ({
    type: item.mime?.includes('video') ? ('video' as const) : ('image' as const),
    width: item.width ?? undefined,
    height: item.height ?? undefined,
    path: item.path,
    thumbnail: item.thumbnail ?? undefined,
  }))
  if (!media.length) return null
  return (
    <View testID="post-media" style={styles.grid}>
      <HandleThumbnailImage mediaList={media} />
      <Touchable style={styles.edit} onPress={onPressEdit}>
        <EditPencilOutline width={16} color={Colors.white_01} />
        <BaseText textColor={Colors.white_01}>Edit</BaseText>
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  grid: { marginTop: Spacing.L },
  edit: {
    position: 'absolute',
    top: Spacing.L,
    left: Spacing.L,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    padding: Spacing.XS,
    borderRadius: Radius.XS,
    backgroundColor: hexColorWithOpacity(Colors.black_03, 0.9),
  },
})
