import { device } from '@/platform/device'
import { files } from '@/platform/files'

// The id is usually a file name chosen by a user, and the path becomes a URL, so replace special characters.
export const plainPath = (id: string) =>
  `${files.temporaryFolder}thumbnail-video-${id.replace(/[/\\#?%]/g, '_')}.png`

export const getPathThumbnailVideoById = (id: string) =>
  device.platform === 'android' ? `file://${plainPath(id)}` : plainPath(id)
