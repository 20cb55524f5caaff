import { device } from '@/platform/device'
import type { MediaNode } from '@/platform/media-library'

/** A picture or video of the device, as a plain object with the fields of `AttachmentModel`. */
export type GalleryItem = {
  id: string
  filename: string
  mime: string
  path: string
  /** Missing for videos on Android, where `Picture` would load the whole file into memory. */
  thumbnail?: string
  duration?: number
  size?: number
  width?: number
  height?: number
  modifiedAt?: number
  origin: 'storage'
  /** The file is being loaded to find out its size. */
  isMeasuring?: boolean
}

/** The URI for each id. Pictures in different albums may have the same name. */
const owners = new Map<string, string>()

function uniqueId(name: string, uri: string) {
  let id = name
  for (let copy = 2; (owners.get(id) ?? uri) !== uri; copy++) id = name.replace(/(\.\w+)?$/, ` (${copy})$1`)
  owners.set(id, uri)
  return id
}

export function toGalleryItem(node: MediaNode): GalleryItem {
  const { uri, name, type, duration, size, width, height, modifiedAt, poster } = node
  const isAndroidVideo = type === 'video' && device.os === 'android'
  const libraryId = /:\/\/([^/]{36})\//.exec(uri)?.[1]
  return {
    id: (uri.startsWith('ph:') && libraryId) || uniqueId(name || uri, uri),
    filename: name || `Image-${Date.now()}`,
    mime: type,
    path: uri,
    thumbnail: poster ?? (isAndroidVideo ? undefined : uri),
    duration,
    size,
    width,
    height,
    modifiedAt,
    origin: 'storage',
  }
}
