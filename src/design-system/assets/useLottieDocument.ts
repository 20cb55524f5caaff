import { useEffect, useState } from 'react'
import type { LottieColorFilter, LottieDocument, LottieSource } from './lottieTypes'
import { tintLayers } from './tintLayers'

/** The tinted document, once it is there. One that cannot be loaded leaves its place empty. */
export function useLottieDocument(source: LottieSource, filters?: readonly LottieColorFilter[]) {
  const [document, setDocument] = useState<LottieDocument>()
  const tint = filters?.length ? JSON.stringify(filters) : ''

  useEffect(() => {
    let isCurrent = true
    source().then(
      (loaded) => {
        if (isCurrent) setDocument(tint ? tintLayers(loaded, JSON.parse(tint)) : loaded)
      },
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [source, tint])

  return document
}
