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

// An item's MIME type decides how its response is read, so it must match the upload endpoint.
const asPicture = (item: AttachmentRecord) => ({ ...item, mime: item.mime?.toLowerCase() || 'image' })
const asDocument = (item: AttachmentRecord) => ({ ...item, mime: undefined })

/**
 * Uploads all attachments and returns them in this order: pictures (the camera's first), documents, videos
 * with a thumbnail each. Rejects if any upload fails.
 */
export async function sendAttachments({
  camera,
  storageMedia,
  storageDoc,
}: Tray): Promise<UploadedAttachment[]> {
  const pictures = [...(camera ? [camera] : []), ...storageMedia.filter((item) => isKind(item, 'image'))]
  const others = storageMedia.filter((item) => !isKind(item, 'image'))
  const thumbnails: VideoThumbnail[] = []
  // One at a time, because each thumbnail loads the whole video.
  for (const video of others.filter((item) => isKind(item, 'video'))) {
    const thumbnail = await saveVideoThumbnail(video)
    if (thumbnail) thumbnails.push(thumbnail)
  }

  try {
    const [stills, sentPictures, sentFiles] = await Promise.all([
      UtilServices.uploadAttachment(
        thumbnails.map((thumbnail) => ({ ...thumbnail, mime: 'image/png' })),
        'Image',
      ),
      UtilServices.uploadAttachment(pictures.map(asPicture), 'Image'),
      UtilServices.uploadAttachment([...storageDoc.map(asDocument), ...others], 'File'),
    ])
    for (const { id, data } of stills) {
      const video = sentFiles.find((file) => file.id === id)
      if (video) Object.assign(video.data, { thumbnail: (data as UploadedImageData).big })
    }
    return [...sentPictures, ...sentFiles]
  } finally {
    // Before the user can try again, because a second attempt writes to the same paths.
    for (const thumbnail of thumbnails) removeVideoThumbnail(thumbnail).catch(() => {})
  }
}

/** Uploads the attachments and returns the short records that forms send with their request. */
export const uploadTray = async (tray: Tray): Promise<RemoteAttachment[]> =>
  (await sendAttachments(tray)).flatMap(
    (sent) => UtilServicesHelper.formatUploadedAttachmentToRemote(sent) ?? [],
  )
