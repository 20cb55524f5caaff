import { GiphyMediaView } from '@giphy/react-native-sdk'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { configureGifs } from '@/platform/gif-picker/configureGifs'
import type { GifView as GifViewType } from './types'

export const GifView: GifViewType = ({ mediaId, isPaused }) => {
  configureGifs()
  const view = useRef<GiphyMediaView>(null)
  const wasPaused = useRef(false)

  useEffect(() => {
    if (wasPaused.current === isPaused) return
    wasPaused.current = isPaused
    if (isPaused) view.current?.pause()
    else view.current?.resume()
  }, [isPaused])

  return (
    <GiphyMediaView
      key={mediaId} // otherwise a recycled list row shows its previous GIF until the new one has loaded
      ref={view}
      media={{ id: mediaId }}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  )
}
