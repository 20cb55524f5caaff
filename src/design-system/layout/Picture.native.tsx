import { Image, type ImageProps } from 'expo-image'
import { useRef } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { onceOnline } from './onceOnline'
import type { PictureSource, Picture as PictureType } from './pictureTypes'

export type { PictureProps } from './pictureTypes'

const fill = { width: '100%', height: '100%' } as const

const addressOf = (source: PictureSource | undefined) =>
  String(typeof source === 'object' ? source?.uri : source)

/** Android's photo library consists of files in the shared storage. */
const isOfPhotoLibrary = (address: string) => /^(ph:|file:\/\/\/storage\/)/.test(address)

/** A picture, cached in memory and on disk, and clipped to the box that `style` describes. */
export const Picture: PictureType = ({ style, testID, isZoomable, onError, ...rest }) => {
  const view = useRef<Image>(null)
  const failed = () => {
    onceOnline(() => void view.current?.reloadAsync().catch(() => undefined))
    onError?.()
  }
  const address = addressOf(rest.source)
  // The user may edit a picture of the photo library. Its URL stays the same, so a cached copy would be outdated.
  const cachePolicy = isOfPhotoLibrary(address) ? 'none' : 'memory-disk'
  // A recycled list row must not show its previous picture while the new one loads, or when that one fails.
  const image = (
    <Image
      ref={view}
      cachePolicy={cachePolicy}
      recyclingKey={address}
      {...(rest as ImageProps)}
      onError={failed}
      style={fill}
    />
  )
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
