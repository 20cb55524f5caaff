import { Asset } from 'expo-asset'
import type { MediaItem } from '../hosts/types'
import { COLLAGE_OF_MANY, type Size } from './gridLayout'
import ImageCacheHelper from './ImageCacheHelper'

/** Used if the real size is unknown or does not matter. */
export const SQUARE: Size = { width: 100, height: 100 }

const isKnown = (size: Partial<Size> | undefined): size is Size => !!size?.width && !!size.height

function assetSize(asset: number): Size | undefined {
  const cache = ImageCacheHelper.instance
  const known = cache.getAssetLocal(asset)
  if (known) return known
  const { width, height } = Asset.fromModule(asset)
  const size = { width: width ?? 0, height: height ?? 0 }
  if (!isKnown(size)) return undefined
  cache.setAssetLocal(asset, size)
  return size
}

/** The natural size of the first item as far as it is known without loading anything. */
export function firstMediaSize(mediaList: MediaItem[]): Size | undefined {
  const [first] = mediaList
  if (!first) return undefined
  if (mediaList.length >= COLLAGE_OF_MANY) return SQUARE
  const { width, height, localAsset, path } = first
  if (isKnown({ width, height })) return { width, height } as Size
  if (typeof localAsset === 'number') return assetSize(localAsset)
  const cached = path ? ImageCacheHelper.instance.getItem(path) : undefined
  return isKnown(cached) ? cached : undefined
}
