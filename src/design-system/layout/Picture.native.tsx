import { Image, type ImageProps } from 'expo-image'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { PictureSource, Picture as PictureType } from './pictureTypes'

export type { PictureProps } from './pictureTypes'

const fill = { width: '100%', height: '100%' } as const

/** Android's photo library consists of files in the shared storage. */
const isOfPhotoLibrary = (source: PictureSource | undefined) =>
  /^(ph:|file:\/\/\/storage\/)/.test(String(typeof source === 'object' ? source?.uri : source))

/** A picture, cached in memory and on disk, and clipped to the box that `style` describes. */
export const Picture: PictureType = ({ style, testID, isZoomable, ...rest }) => {
  // The user may edit a picture of the photo library. Its URL stays the same, so a cached copy would be outdated.
  const cachePolicy = isOfPhotoLibrary(rest.source) ? 'none' : 'memory-disk'
  const image = <Image cachePolicy={cachePolicy} {...(rest as ImageProps)} style={fill} />
  return (
    <View testID={testID} style={[styles.box, style]}>
      {isZoomable ? <View style={styles.large}>{image}</View> : image}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // The full size (`allowDownscaling={false}`) may be too large for Android to draw, which ends the app.
  large: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    transform: [{ scale: 0.5 }],
  },
})
