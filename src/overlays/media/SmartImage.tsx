import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { onceOnline } from '@/design-system/layout/onceOnline'
import { Picture, type PictureProps } from '@/design-system/layout/Picture'
import { isUrl } from '@/foundation/helpers/plainText'
import ImageCacheHelper, { type ImageSize } from './ImageCacheHelper'

type Source = number | { uri?: string | null; headers?: Record<string, string> }
type Asset = number | { uri: string }

export type SmartImageProps = {
  /** A bundled asset, a URL, or nothing. */
  source?: Source | null
  imageStyle?: StyleProp<ImageStyle | ViewStyle>
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'repeat'
  isZoomable?: boolean
  /** Shown while the picture loads and when it cannot be loaded. */
  assetPlaceholder?: Asset
  onLoad?: (size: ImageSize) => void
  onError?: () => void
}

const addressOf = (source: Source | null | undefined) =>
  typeof source === 'object' ? source?.uri || undefined : undefined

/** Shows a picture from a URL or a bundled asset. Stores the natural size of each picture from a URL. */
const SmartImage = memo(function SmartImage({
  source,
  imageStyle,
  resizeMode,
  isZoomable,
  assetPlaceholder,
  onLoad,
  onError,
}: SmartImageProps) {
  const uri = addressOf(source)
  const [failure, setFailure] = useState<{ uri?: string }>()
  // Forget the failure when the URL changes. If the failed URL comes back later, it is tried again.
  if (failure && failure.uri !== uri) setFailure(undefined)

  const isOwn = typeof source === 'number' || (uri !== undefined && !isUrl(uri))
  const placeholder = assetPlaceholder ?? (isOwn ? images.imagePlaceholder : undefined)
  const look = {
    style: imageStyle as StyleProp<ViewStyle>,
    resizeMode,
    placeholderContentFit: resizeMode === 'contain' ? 'contain' : 'cover',
    isZoomable,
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
        // A data: URL contains the whole picture, which would be kept as the key.
        if (uri && !uri.startsWith('data:')) ImageCacheHelper.instance.setItem(uri, { width, height })
        onLoad?.({ width, height })
      }}
      onError={() => {
        setFailure({ uri })
        onceOnline(() => setFailure(undefined))
        onError?.()
      }}
    />
  )
}, isEqual)

export default SmartImage
