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

/** What a grid knows of its first item, whose shape decides the layout. Another list starts anew. */
export function useController(mediaList: MediaItem[]) {
  const [held, setState] = useState(() => takeIn(mediaList))
  let state = held
  if (mediaList !== held.mediaList && !isEqual(mediaList, held.mediaList)) {
    state = takeIn(mediaList)
    setState(state) // at once, without drawing the old layout around the new pictures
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
  /** The square is this grid's own guess: the next one measures again. */
  const updateIsErrorFirstMedia = () => change({ fistMediaLayout: SQUARE, isFirstImageError: true })

  return {
    state,
    isCalculatingImage: isCalculating && first.type === 'image' && !!first.path,
    isCalculatingVideo: isCalculating && first.type === 'video' && !!first.path,
    onCalculated,
    updateIsErrorFirstMedia,
  }
}
