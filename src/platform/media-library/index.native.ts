import { File } from 'expo-file-system'
import { Asset as LibraryAsset, MediaSubtype, MediaType } from 'expo-media-library'
import {
  type Asset,
  addListener,
  getAssetInfoAsync,
  getAssetsAsync,
  presentPermissionsPickerAsync,
} from 'expo-media-library/legacy'
import { device } from '@/platform/device'
import { fileUrl } from '@/platform/files/fileUrl'
import type { MediaLibrary, MediaNode } from './types'

export type { MediaKind, MediaNode } from './types'

const isLibraryItem = (uri: string) => uri.startsWith('ph://')

function sizeOfFile(uri: string) {
  try {
    return new File(uri).size
  } catch {
    return undefined // an unreadable file must not fail the whole page
  }
}

/** Android adds "file://" to a path without encoding it, so "#" or "%" in a file name would break the URL. */
const encoded = (uri: string) => (isLibraryItem(uri) ? uri : fileUrl(uri.replace('file://', '')))

function toNode(asset: Asset): MediaNode {
  const { filename, mediaType, duration, width, height, modificationTime } = asset
  const uri = encoded(asset.uri)
  return {
    uri,
    name: filename,
    type: mediaType === 'video' ? 'video' : 'image',
    duration,
    // An item of the iOS library may be in the cloud, and reading its size would download it.
    size: isLibraryItem(uri) ? undefined : sizeOfFile(uri),
    width,
    height,
    modifiedAt: modificationTime,
  }
}

/** `getUri` returns the original of a video, which may be much longer than what the user has left of it. */
async function fileOfLibraryItem(uri: string) {
  const item = new LibraryAsset(uri)
  const isVideo = (await item.getMediaType()) === MediaType.VIDEO
  // `getAssetInfoAsync` returns the edited version, but fails for slow motion.
  if (!isVideo || (await item.getMediaSubtypes()).includes(MediaSubtype.HIGH_FRAME_RATE)) return item.getUri()
  return (await getAssetInfoAsync(uri.slice('ph://'.length))).localUri ?? item.getUri()
}

/** Photos that the user shares with the app are reported like new ones, and must then appear in the gallery. */
let hasSharedMore = false

export const mediaLibrary: MediaLibrary = {
  async getPage({ kind, after, count }) {
    const { assets, endCursor, hasNextPage } = await getAssetsAsync({
      first: count,
      after,
      mediaType: kind === 'Photos' ? 'photo' : ['photo', 'video'],
      // On Android, received pictures have no creation time and would be last.
      sortBy: device.os === 'android' ? 'modificationTime' : 'creationTime',
    })
    return { nodes: assets.map(toNode), next: hasNextPage ? endCursor : undefined }
  },
  onSharedSetChange(listener) {
    if (device.os !== 'ios') return () => {}
    const subscription = addListener(({ hasIncrementalChanges }) => {
      if (!hasIncrementalChanges || hasSharedMore) listener()
    })
    return () => subscription.remove()
  },
  shareMore:
    device.os === 'ios'
      ? () => {
          hasSharedMore = true
          return presentPermissionsPickerAsync()
        }
      : undefined,
  fileOf: async (uri) => (isLibraryItem(uri) ? fileOfLibraryItem(uri) : uri),
}
