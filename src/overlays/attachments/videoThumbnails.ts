import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/media-library'
import { makeVideoPoster } from '@/platform/video-poster'
import type { AttachmentRecord } from './AttachmentModel'
import { getPathThumbnailVideoById, plainPath } from './thumbnailPath'

export type VideoThumbnail = { id: string; path: string; width?: number | null; height?: number | null }

/** Saves a thumbnail of the video in the temporary folder. Returns undefined if none can be made. */
export async function saveVideoThumbnail(video: AttachmentRecord): Promise<VideoThumbnail | undefined> {
  const { id, path, width, height } = video
  const poster = await mediaLibrary
    .fileOf(path)
    .then(makeVideoPoster)
    .catch(() => undefined)
  if (!poster) return undefined
  await files.save(poster.uri, plainPath(id))
  return { id, path: getPathThumbnailVideoById(id), width, height }
}

export const removeVideoThumbnail = ({ id }: VideoThumbnail) => files.remove(plainPath(id))
