import type { SnackBarOptions } from '../hosts/types'
import type { GalleryItem } from './galleryItem'

const MB = 1024 * 1024

type Choice = { limit: number; limitMessage?: string; chosen: number; isChosen: boolean }

/** What a tap on an item does: show an error message, return the item at once, or toggle its selection. */
export function judgeTap(
  { mime, size }: Pick<GalleryItem, 'mime' | 'size'>,
  { limit, limitMessage, chosen, isChosen }: Choice,
): SnackBarOptions | 'return' | 'choose' {
  const isVideo = mime.includes('video')
  const largest = isVideo ? 300 : 10
  if ((size ?? 0) >= largest * MB) {
    return {
      txMessage: isVideo ? 'general.oversizeVideo' : 'general.oversizeImage',
      tOptions: { size: String(largest) },
    }
  }
  if (limit === 1) return 'return'
  if (chosen >= limit && !isChosen) {
    return limitMessage ? { message: limitMessage } : { txMessage: 'orvex.post.youCannotUploadOverTenFiles' }
  }
  return 'choose'
}
