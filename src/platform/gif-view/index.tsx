import { useLayoutEffect, useRef } from 'react'
import type { GifView as GifViewType } from './types'

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'contain' } as const

/** A browser cannot pause a GIF, so a canvas with a still picture replaces it while it is paused. */
export const GifView: GifViewType = ({ path, isPaused, onLoad }) => {
  const picture = useRef<HTMLImageElement>(null)
  const still = useRef<HTMLCanvasElement>(null)

  useLayoutEffect(() => {
    const { current: image } = picture
    const { current: canvas } = still
    if (!isPaused || !image || !canvas) return
    canvas.width = image.naturalWidth
    canvas.height = image.naturalHeight
    canvas.getContext('2d')?.drawImage(image, 0, 0)
  }, [isPaused])

  return (
    <>
      <img
        ref={picture}
        src={path}
        alt="GIF"
        onLoad={({ currentTarget }) =>
          onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })
        }
        style={{ ...fill, visibility: isPaused ? 'hidden' : 'visible' }}
      />
      {isPaused ? <canvas ref={still} style={fill} /> : null}
    </>
  )
}
