import { useState } from 'react'
import isEqual from 'react-fast-compare'
import type { MediaItem } from '../hosts/types'
import { firstMediaSize, SQUARE } from './firstMediaSize'
import type { Size } from './gridLayout'
import ImageCacheHelper from './ImageCacheHelper'

type GridState = {
  mediaList: MediaItem[]
  fistMediaLayout?: Size
  isFirstImageError: boolean
}

const takeIn = (mediaList: MediaItem[]): GridState => ({
  mediaList,
  fistMediaLayout: firstMediaSize(mediaList),
  isFirstImageError: false,
})

/** State of the grid's first item, whose aspect ratio decides the layout. Resets when the list changes. */
export function useController(mediaList: MediaItem[]) {
  const [held, setState] = useState(() => takeIn(mediaList))
  let state = held
  if (mediaList !== held.mediaList && !isEqual(mediaList, held.mediaList)) {
    state = takeIn(mediaList)
    setState(state) // during render, so that the new pictures never appear in the old layout
  }

  const first = state.mediaList[0] as MediaItem | undefined
  const isCalculating = !!first && !state.fistMediaLayout
  const change = (next: Partial<GridState>) =>
    setState((now) => (now.mediaList === state.mediaList ? { ...now, ...next } : now))

  const onCalculated = (size: Size) => {
    if (!size.width || !size.height) return updateIsErrorFirstMedia()
    if (first?.path && !ImageCacheHelper.instance.hasExisting(first.path)) {
      ImageCacheHelper.instance.setItem(first.path, { width: size.width, height: size.height })
    }
    change({ fistMediaLayout: size })
  }
  /** Assumes a square, but does not store it, so that the next grid measures the picture again. */
  const updateIsErrorFirstMedia = () => change({ fistMediaLayout: SQUARE, isFirstImageError: true })

  return {
    state,
    isCalculatingImage: isCalculating && first.type === 'image' && !!first.path,
    isCalculatingVideo: isCalculating && first.type === 'video' && !!first.path,
    onCalculated,
    updateIsErrorFirstMedia,
  }
}
