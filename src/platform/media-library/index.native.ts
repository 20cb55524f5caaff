import { File } from 'expo-file-system'
import { Asset as LibraryAsset } from 'expo-media-library'
import { type Asset, addListener, getAssetsAsync } from 'expo-media-library/legacy'
import { device } from '@/platform/device'
import type { MediaLibrary, MediaNode } from './types'

export type { MediaKind, MediaNode } from './types'

const fileOf = async (uri: string) => (uri.startsWith('ph://') ? new LibraryAsset(uri).getUri() : uri)

async function toNode({ uri, filename, mediaType, duration, width, height }: Asset): Promise<MediaNode> {
  // A picture that still lies in the cloud has no file yet, and so no size.
  const size = await fileOf(uri)
    .then((address) => new File(address).size)
    .catch(() => undefined)
  return {
    uri,
    name: filename,
    type: mediaType === 'video' ? 'video' : 'image',
    duration,
    size,
    width,
    height,
  }
}

export const mediaLibrary: MediaLibrary = {
  async getPage({ kind, after, count }) {
    const { assets, endCursor, hasNextPage } = await getAssetsAsync({
      first: count,
      after,
      mediaType: kind === 'Photos' ? 'photo' : ['photo', 'video'],
      sortBy: 'creationTime',
    })
    return { nodes: await Promise.all(assets.map(toNode)), next: hasNextPage ? endCursor : undefined }
  },
  onSharedSetChange(listener) {
    if (device.os !== 'ios') return () => {}
    const subscription = addListener(({ hasIncrementalChanges }) => {
      if (!hasIncrementalChanges) listener()
    })
    return () => subscription.remove()
  },
  fileOf,
}
