import { isUrl } from '@/foundation/helpers/plainText'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { buildConstants } from '@/platform/build-constants'
import type { ServerAttachment } from '../api/serverRecords'
import type { PickedMedia } from '../model/FeedComment'

/** Whether the server holds the picture already, as when the text of a comment is changed. */
function isStored({ origin, path }: PickedMedia) {
  if (origin === 'network') return true
  const prefix = buildConstants.STORED_IMAGE_URL_PREFIX
  const start = prefix ? path.indexOf(prefix) : -1
  return start >= 0 && /\.jpe?g/.test(path.slice(start + (prefix?.length ?? 0)))
}

export const Helper = {
  /** What goes along with a comment: the preview of an address that is its whole text, else a picture or a GIF. */
  async getCommentAttachmentData(
    storage: PickedMedia[] | null | undefined,
    gif: PickedMedia | null | undefined,
    message: string,
  ): Promise<ServerAttachment[] | undefined> {
    // Keyboards leave a blank behind what they complete.
    const address = message.trim()
    const preview = isUrl(address) ? await UtilServices.getLinkData(address) : undefined
    if (preview) return preview

    const first = storage?.[0]
    if (storage && first) {
      const { id, path, thumbnail } = first
      if (id.startsWith('gif-attachment-id'))
        return [{ type: 'GIF', gif: [{ thumbnail: thumbnail ?? path, big: path }] }]
      if (isStored(first)) return [{ type: 'IMAGE', image: [{ thumbnail: path, big: path }] }]
      const uploaded = await UtilServices.uploadAttachment(storage, 'Image')
      return uploaded.map(({ data }) => ({ type: 'IMAGE', image: [data as { big: string }] }))
    }

    const gifAddress = gif?.path.split('?')[0]
    return gifAddress ? [{ type: 'GIF', gif: [{ thumbnail: gifAddress, big: gifAddress }] }] : undefined
  },
}
