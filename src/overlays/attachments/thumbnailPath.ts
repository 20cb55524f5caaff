import { device } from '@/platform/device'
import { files } from '@/platform/files'

// On most systems the id is a file name that somebody chose, and the path becomes an address.
export const plainPath = (id: string) =>
  `${files.temporaryFolder}thumbnail-video-${id.replace(/[/\\#?%]/g, '_')}.png`

export const getPathThumbnailVideoById = (id: string) =>
  device.platform === 'android' ? `file://${plainPath(id)}` : plainPath(id)
