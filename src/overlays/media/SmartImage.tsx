import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Picture, type PictureProps } from '@/design-system/layout/Picture'
import { isUrl } from '@/foundation/helpers/plainText'
import ImageCacheHelper, { type ImageSize } from './ImageCacheHelper'

type Source = number | { uri?: string | null; headers?: Record<string, string> }
type Asset = number | { uri: string }

export type SmartImageProps = {
  /** A picture that ships with the app, an address, or nothing. */
  source?: Source | null
  imageStyle?: StyleProp<ImageStyle | ViewStyle>
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'repeat'
  /** Shown while the picture loads and when it cannot be loaded. */
  assetPlaceholder?: Asset
  onLoad?: (size: ImageSize) => void
  onError?: () => void
}

const addressOf = (source: Source | null | undefined) =>
  typeof source === 'object' ? source?.uri || undefined : undefined

/** A picture by address or from the app itself. It remembers how large each one is. */
const SmartImage = memo(function SmartImage({
  source,
  imageStyle,
  resizeMode,
  assetPlaceholder,
  onLoad,
  onError,
}: SmartImageProps) {
  const uri = addressOf(source)
  const [failure, setFailure] = useState<{ uri?: string }>()
  // Another address gets its own chance, and so does this one when it comes back after that.
  if (failure && failure.uri !== uri) setFailure(undefined)

  const isOwn = typeof source === 'number' || (uri !== undefined && !isUrl(uri))
  const placeholder = assetPlaceholder ?? (isOwn ? images.imagePlaceholder : undefined)
  const look = {
    style: imageStyle as StyleProp<ViewStyle>,
    resizeMode,
    placeholderContentFit: resizeMode === 'contain' ? 'contain' : 'cover',
    recyclingKey: uri ?? null,
  } satisfies PictureProps

  const isMissing = uri === undefined && typeof source !== 'number'
  if (isMissing || (failure && failure.uri === uri)) {
    return <Picture {...look} source={placeholder} />
  }
  return (
    <Picture
      {...look}
      source={source}
      placeholder={placeholder}
      onLoad={({ source: { width, height } }) => {
        // A picture inside its own address would be stored whole.
        if (uri && !uri.startsWith('data:')) ImageCacheHelper.instance.setItem(uri, { width, height })
        onLoad?.({ width, height })
      }}
      onError={() => {
        setFailure({ uri })
        onError?.()
      }}
    />
  )
}, isEqual)

export default SmartImage
