import { useEffect } from 'react'
import { showMedia } from '@/overlays/hosts/calls'
import type { MediaItem } from '@/overlays/hosts/types'
import { runAfterInteractions } from '@/platform/interactions'
import type { TaskRecord } from '../../model/TaskRecord'
import { photosOf } from '../../services/display'
import { useSpentParams } from '../useSpentParams'

const imageItem = (path: string, index: number): MediaItem => ({
  id: index,
  path,
  thumbnail: path,
  type: 'image',
})

/**
 * Opens the pictures of a request: the one at an address, else its photos beginning with the given one. A detail that
 * was opened for a photo shows it once, as soon as the record is there.
 */
export function useImageHandler(task: TaskRecord | undefined, imageIndex: unknown) {
  const spend = useSpentParams()

  const showImage = (index: number, address?: string) => {
    if (address) return showMedia([imageItem(address, 0)], index)
    const photos = task ? photosOf(task) : []
    if (photos.length > 0) runAfterInteractions(() => showMedia(photos.map(imageItem), index))
    return undefined
  }

  const isWanted = task !== undefined && typeof imageIndex === 'number'
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is loaded later opens nothing
  useEffect(() => {
    if (!isWanted) return
    showImage(imageIndex)
    spend({ imageIndex: undefined })
  }, [isWanted])

  return showImage
}
