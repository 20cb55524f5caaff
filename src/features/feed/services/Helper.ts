import { isUrl } from '@/foundation/helpers/plainText'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { buildConstants } from '@/platform/build-constants'
import type { ServerAttachment } from '../api/serverRecords'
import type { PickedMedia } from '../model/FeedComment'

/**
 * Tells whether the picture is already on the server, for example when only the text of a comment is edited.
 */
function isStored({ origin, path }: PickedMedia) {
  if (origin === 'network') return true
  const prefix = buildConstants.STORED_IMAGE_URL_PREFIX
  const start = prefix ? path.indexOf(prefix) : -1
  return start >= 0 && /\.jpe?g/.test(path.slice(start + (prefix?.length ?? 0)))
}

export const Helper = {
  /**
   * Returns the attachment of a comment: a picture or a GIF, or else the link preview if the whole text is a
   * URL.
   */
  async getCommentAttachmentData(
    storage: PickedMedia[] | null | undefined,
    gif: PickedMedia | null | undefined,
    message: string,
  ): Promise<ServerAttachment[] | undefined> {
    const first = storage?.[0]
    if (first) {
      const { id, path, thumbnail } = first
      if (id.startsWith('gif-attachment-id'))
        return [{ type: 'GIF', gif: [{ thumbnail: thumbnail ?? path, big: path }] }]
      if (isStored(first)) return [{ type: 'IMAGE', image: [{ thumbnail: path, big: path }] }]
      const uploaded = await UtilServices.uploadAttachment(storage, 'Image')
      return uploaded.map(({ data }) => ({ type: 'IMAGE', image: [data as { big: string }] }))
    }

    const gifAddress = gif?.path.split('?')[0]
    if (gifAddress) return [{ type: 'GIF', gif: [{ thumbnail: gifAddress, big: gifAddress }] }]

    // Keyboards add a space after a completed word.
    const address = message.trim()
    return isUrl(address) ? UtilServices.getLinkData(address) : undefined
  },
}
