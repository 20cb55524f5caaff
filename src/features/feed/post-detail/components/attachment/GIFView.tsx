import { useState } from 'react'
import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import ImageCacheHelper, { type ImageSize } from '@/overlays/media/ImageCacheHelper'
import SmartImage from '@/overlays/media/SmartImage'
import { GifView } from '@/platform/gif-view'
import { providerGifId } from '../../model/providerGif'

type Props = { media: { path: string }; containerStyle?: StyleProp<ViewStyle> }

/** A GIF. A tap pauses or resumes it, if it comes from the GIF provider. */
export function GIFView({ media: { path }, containerStyle }: Props) {
  const mediaId = providerGifId(path)
  // Not a boolean, because a list may recycle the row for another comment.
  const [pausedPath, setPausedPath] = useState<string>()
  const isPaused = pausedPath === path
  const [, redraw] = useState(0)
  const size = ImageCacheHelper.instance.getItem(path)
  const aspectRatio = size?.height ? Math.max(NARROWEST, size.width / size.height) : 1
  const measured = (loaded: ImageSize) => {
    ImageCacheHelper.instance.setItem(path, loaded)
    if (loaded.width !== size?.width || loaded.height !== size.height) redraw((count) => count + 1)
  }
  return (
    <Touchable
      activeOpacity={1}
      testID="comment-gif"
      accessibilityLabel="GIF"
      style={[styles.box, containerStyle]}
      onPress={() => setPausedPath(isPaused ? undefined : path)}
    >
      <View style={[styles.media, { aspectRatio }]}>
        {mediaId === undefined ? (
          <SmartImage
            source={{ uri: path }}
            resizeMode="contain"
            imageStyle={styles.picture}
            onLoad={measured}
          />
        ) : (
          <GifView mediaId={mediaId} path={path} isPaused={isPaused} onLoad={measured} />
        )}
        {isPaused && mediaId !== undefined ? <Image source={images.gifIcon} style={styles.pause} /> : null}
      </View>
      {mediaId === undefined ? null : (
        <BaseText fontStyle="bold" textColor={Colors.grey_05} style={styles.provider}>
          GIPHY
        </BaseText>
      )}
    </Touchable>
  )
}

const SIDE = 200
/** The smallest aspect ratio. Taller pictures have empty space at both sides. */
const NARROWEST = 2 / 3

const styles = StyleSheet.create({
  box: {
    width: SIDE,
    borderRadius: Radius.S,
    borderWidth: 0.5,
    borderColor: Colors.border,
    backgroundColor: Colors.white_01,
    overflow: 'hidden',
  },
  media: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  pause: { position: 'absolute', width: 50, height: 50 },
  provider: { padding: Spacing.XXS, fontSize: FontSize.S },
})
