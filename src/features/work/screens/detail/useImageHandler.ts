import { useEffect } from 'react'
import { showMedia } from '@/overlays/hosts/calls'
import type { MediaItem } from '@/overlays/hosts/types'
import { runAfterInteractions } from '@/platform/interactions'
import type { TaskRecord } from '../../model/TaskRecord'
import { photosOf } from '../../services/display'
import { useClearParams } from '../useClearParams'

const imageItem = (path: string, index: number): MediaItem => ({
  id: index,
  path,
  thumbnail: path,
  type: 'image',
})

/**
 * Returns a function that opens the image at `address`, or else the photos of the request, starting at
 * `index`. If the screen was opened with an `imageIndex`, shows that photo once, when the record has loaded.
 */
export function useImageHandler(task: TaskRecord | undefined, imageIndex: unknown) {
  const spend = useClearParams()

  const showImage = (index: number, address?: string) => {
    if (address) return showMedia([imageItem(address, 0)], index)
    const photos = task ? photosOf(task) : []
    if (photos.length > 0) runAfterInteractions(() => showMedia(photos.map(imageItem), index))
    return undefined
  }

  const isWanted = task !== undefined && typeof imageIndex === 'number'
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload must not open the photo again
  useEffect(() => {
    if (!isWanted) return
    showImage(imageIndex)
    spend({ imageIndex: undefined })
  }, [isWanted])

  return showImage
}
