import { UtilServices } from '@/foundation/utils/UtilServices'
import { UtilServicesHelper } from '@/foundation/utils/UtilServicesHelper'
import type { UploadedAttachment, UploadedImageData } from '@/foundation/utils/uploadTypes'
import type { AttachmentRecord } from './AttachmentModel'
import { removeVideoThumbnail, saveVideoThumbnail, type VideoThumbnail } from './videoThumbnails'

export type RemoteAttachment = { name?: string; url?: string }

type Tray = {
  camera: AttachmentRecord | null
  storageMedia: readonly AttachmentRecord[]
  storageDoc: readonly AttachmentRecord[]
}

const isKind = (item: AttachmentRecord, kind: string) => !!item.mime?.toLowerCase().includes(kind)

// The answers are read by the kind of what was sent: it has to match the way that it went.
const asPicture = (item: AttachmentRecord) => ({ ...item, mime: item.mime?.toLowerCase() || 'image' })
const asDocument = (item: AttachmentRecord) => ({ ...item, mime: undefined })

/**
 * Sends pictures, the camera's first, then documents, then videos with a still of each; rejects when any part of it
 * fails.
 */
export async function sendAttachments({
  camera,
  storageMedia,
  storageDoc,
}: Tray): Promise<UploadedAttachment[]> {
  const pictures = [...(camera ? [camera] : []), ...storageMedia.filter((item) => isKind(item, 'image'))]
  const others = storageMedia.filter((item) => !isKind(item, 'image'))
  const thumbnails: VideoThumbnail[] = []
  // One after the other: each opens the whole video.
  for (const video of others.filter((item) => isKind(item, 'video'))) {
    const thumbnail = await saveVideoThumbnail(video)
    if (thumbnail) thumbnails.push(thumbnail)
  }

  const [stills, sentPictures, sentFiles] = await Promise.all([
    UtilServices.uploadAttachment(
      thumbnails.map((thumbnail) => ({ ...thumbnail, mime: 'image/png' })),
      'Image',
    ),
    UtilServices.uploadAttachment(pictures.map(asPicture), 'Image'),
    UtilServices.uploadAttachment([...storageDoc.map(asDocument), ...others], 'File'),
  ])
  for (const [index, { id, data }] of stills.entries()) {
    removeVideoThumbnail(thumbnails[index]).catch(() => {})
    const video = sentFiles.find((file) => file.id === id)
    if (video) Object.assign(video.data, { thumbnail: (data as UploadedImageData).big })
  }
  return [...sentPictures, ...sentFiles]
}

/** The short form in which the forms hand on what they attached. */
export const uploadTray = async (tray: Tray): Promise<RemoteAttachment[]> =>
  (await sendAttachments(tray)).flatMap(
    (sent) => UtilServicesHelper.formatUploadedAttachmentToRemote(sent) ?? [],
  )
