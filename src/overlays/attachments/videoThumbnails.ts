import { files } from '@/platform/files'
import { makeVideoPoster } from '@/platform/video-poster'
import type { AttachmentRecord } from './AttachmentModel'
import { getPathThumbnailVideoById, plainPath } from './thumbnailPath'

export type VideoThumbnail = { id: string; path: string; width?: number | null; height?: number | null }

/** Saves a thumbnail of the video in the temporary folder. Returns undefined if none can be made. */
export async function saveVideoThumbnail(video: AttachmentRecord): Promise<VideoThumbnail | undefined> {
  const { id, path, width, height } = video
  const target = plainPath(id)
  try {
    // Apps may not open the videos of the iOS photo library, but the library itself returns a still.
    if (path.startsWith('ph://')) await files.copyLibraryPicture(path, target)
    else await files.save((await makeVideoPoster(path)).uri, target)
    return { id, path: getPathThumbnailVideoById(id), width, height }
  } catch {
    return undefined
  }
}

export const removeVideoThumbnail = ({ id }: VideoThumbnail) => files.remove(plainPath(id))
