import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Avatar } from '@/design-system/layout/Avatar'
import { Picture } from '@/design-system/layout/Picture'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showBottomSheet, showMedia } from '@/overlays/hosts/calls'
import { device } from '@/platform/device'
import type { PictureKind } from '../api/UserFeaturesApi_V1'
import { CameraView } from './CameraView'

export type CoverAndBannerImageProps = {
  /** Shows the buttons that change the pictures. */
  allowEdit?: boolean
  avatarDirection?: 'center' | 'left'
  /** With the avatar at the left, the content below starts beside its lower half, not under it. */
  isAvatarOverflow?: boolean
  avatar?: string | null
  coverPhoto?: string | null
  /** The picture that is just being replaced or removed. */
  changing?: PictureKind
  onEdit?: (kind: PictureKind) => void
  removePhoto?: (kind: PictureKind) => void
}

const COVER = responsiveHeight(187)
// A larger one would cover the name below on large phones, and most of it on tablets and unfolded phones.
const AVATAR = responsiveWidth(100, { maxWidth: 104 })
const FRAME = 3
const BADGE = AVATAR + 2 * FRAME

const view = (id: PictureKind, path: string | null | undefined, localAsset: unknown) =>
  showMedia([{ id, type: 'image', path: path || '', localAsset }], 0)

/** A cover photo with the round picture of a person or service on its lower edge. */
export function CoverAndBannerImage({
  allowEdit = true,
  avatarDirection = 'center',
  isAvatarOverflow,
  avatar,
  coverPhoto,
  changing,
  onEdit,
  removePhoto,
}: CoverAndBannerImageProps) {
  const isLeft = avatarDirection === 'left'
  const change = (type: PictureKind) =>
    showBottomSheet('coverAndAvatar', {
      props: { type, onEdit: () => onEdit?.(type), onRemove: removePhoto },
    })
  return (
    <View style={[styles.box, isLeft && !isAvatarOverflow && styles.roomForAvatar]}>
      <Touchable
        accessibilityLabel={translate('general.spoken.cover')}
        activeOpacity={0.9}
        onPress={() => view('Cover', coverPhoto, images.coverBannerDefault)}
      >
        <Picture
          source={coverPhoto ? { uri: coverPhoto } : images.coverBannerDefault}
          placeholder={device.platform === 'ios' ? images.coverBannerDefault : undefined}
          placeholderContentFit="cover"
          contentFit="cover"
          transition={200}
          style={styles.cover}
        />
      </Touchable>
      {allowEdit ? (
        <CameraView
          isBusy={changing === 'Cover'}
          accessibilityLabel={translate('profile.editCover')}
          onPress={() => change('Cover')}
        />
      ) : null}
      <View style={[styles.avatar, isLeft ? styles.left : styles.center]}>
        <Touchable
          accessibilityLabel={translate('general.spoken.avatar')}
          activeOpacity={0.9}
          onPress={() => view('Avatar', avatar, images.avatar)}
        >
          <Avatar source={{ uri: avatar }} size={AVATAR} />
        </Touchable>
        {allowEdit ? (
          <CameraView
            isBusy={changing === 'Avatar'}
            accessibilityLabel={translate('profile.editAvatar')}
            style={styles.avatarCamera}
            onPress={() => change('Avatar')}
          />
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // The avatar overlaps the content below, so it needs the higher `zIndex`.
  box: { zIndex: 1, marginBottom: Spacing.S },
  roomForAvatar: { marginBottom: 100 },
  cover: { width: '100%', height: COVER, backgroundColor: Colors.white_03 },
  avatar: {
    position: 'absolute',
    bottom: -BADGE / 2,
    padding: FRAME,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.white_01,
  },
  left: { left: Spacing.L - FRAME },
  center: { left: '50%', marginLeft: -BADGE / 2 },
  avatarCamera: { right: 0, bottom: 0, borderWidth: 2, borderColor: Colors.white_01 },
})
