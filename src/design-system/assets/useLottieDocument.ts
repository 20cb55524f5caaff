import { useEffect, useState } from 'react'
import type { LottieColorFilter, LottieDocument, LottieSource } from './lottieTypes'
import { tintLayers } from './tintLayers'

/** Returns the tinted document, or undefined while it loads and after a failed load. */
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
