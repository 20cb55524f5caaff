import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'
import { cutTop } from '@/platform/image-top'
import { ArtifactServices } from '../services/ArtifactServices'

/** Height over width. */
const ASPECT = 0.5625

/** Cuts out the top of a captured picture, at its full width. Resolves with a base64 PNG. */
export const cropThumbnailToTop = (picturePath: string) => cutTop(picturePath, ASPECT)

export async function uploadThumbnail(artifactId: string, picturePath: string) {
  const path = `${files.temporaryFolder}artifact-thumbnail-${artifactId}.png`
  await files.write(path, await cropThumbnailToTop(picturePath), 'base64')
  await ArtifactServices.uploadArtifactThumbnail(artifactId, {
    uri: device.platform === 'android' ? fileUrl(path) : path,
    name: 'thumbnail.png',
    type: 'image/png',
  })
}
