import { useEffect, useRef } from 'react'
import { closeLens, onLensLost, openLens } from '@/platform/camera/lens'
import { createFaceFinder } from './createFaceFinder'
import { mainFace } from './mainFace'
import type { FaceCamera as FaceCameraType } from './types'

const RESOLUTION = { width: 640, height: 480 }
const REST_MS = 1000
/** How often to check whether a frame is wanted. */
const NOTICE_MS = 100
/** The width of the picture that is searched for faces. A small one is enough. */
const SEARCHED_WIDTH = 180

type Size = { width: number; height: number }

function draw(
  source: CanvasImageSource,
  from: Size & { x: number; y: number },
  to: Size,
  isMirrored = false,
) {
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(to.width)
  canvas.height = Math.round(to.height)
  const context = canvas.getContext('2d', { willReadFrequently: true })!
  if (isMirrored) context.setTransform(-1, 0, 0, 1, canvas.width, 0)
  context.drawImage(source, from.x, from.y, from.width, from.height, 0, 0, canvas.width, canvas.height)
  return { canvas, context }
}

/** The part of the video that is visible in an area of this shape. */
function frameOf(film: HTMLVideoElement, area: Size) {
  const scale = Math.min(film.videoWidth / area.width, film.videoHeight / area.height)
  const size = { width: area.width * scale, height: area.height * scale }
  const middle = { x: (film.videoWidth - size.width) / 2, y: (film.videoHeight - size.height) / 2 }
  return draw(film, { ...middle, ...size }, size).canvas
}

/** The frame as the search needs it: scaled down, and mirrored like the preview. */
function searchedOf(frame: HTMLCanvasElement) {
  const { width, height } = frame
  const small = { width: SEARCHED_WIDTH, height: (SEARCHED_WIDTH * height) / width }
  const { canvas, context } = draw(frame, { x: 0, y: 0, width, height }, small, true)
  return context.getImageData(0, 0, canvas.width, canvas.height)
}

const addressOf = (frame: HTMLCanvasElement) =>
  new Promise<string | undefined>((resolve) =>
    frame.toBlob((picture) => resolve(picture ? URL.createObjectURL(picture) : undefined), 'image/png'),
  )

export const FaceCamera: FaceCameraType = (props) => {
  const { isActive, width, height } = props
  const film = useRef<HTMLVideoElement>(null)
  const latest = useRef(props)
  latest.current = props

  useEffect(() => {
    if (!isActive) return
    const finder = createFaceFinder()
    let stream: MediaStream | undefined
    let isOver = false
    let isBusy = false
    let next = 0

    const tellLost = () => void (isOver || latest.current.onLost())
    openLens('front', RESOLUTION).then((opened) => {
      if (isOver) return closeLens(opened)
      stream = opened
      if (film.current) film.current.srcObject = opened
      onLensLost(opened, tellLost)
    }, tellLost)

    async function look(video: HTMLVideoElement) {
      const frame = frameOf(video, latest.current)
      const searched = searchedOf(frame)
      const face = mainFace(await finder.find(searched, Boolean(latest.current.isMasked)))
      const { watch, onFace, onFailure } = latest.current
      // The screen may have closed meanwhile, or may not want a face any more.
      if (isOver || watch === 'rest' || !face) return
      if (typeof face === 'number') return onFailure(face)
      const scale = latest.current.width / searched.width
      const box = {
        x: face.x * scale,
        y: face.y * scale,
        width: face.width * scale,
        height: face.height * scale,
      }
      if (watch === 'detect') return void onFace(box)
      const uri = await addressOf(frame)
      // Not awaited, because `onFace` may wait for the network.
      if (!isOver) void onFace({ ...box, uri }).finally(() => uri && URL.revokeObjectURL(uri))
      else if (uri) URL.revokeObjectURL(uri)
    }

    const timer = setInterval(async () => {
      const video = film.current
      const isWanted = latest.current.watch !== 'rest' && !isBusy && Date.now() >= next
      if (!isWanted || !stream || !video?.videoWidth) return
      next = Date.now() + REST_MS
      isBusy = true
      await look(video).catch(() => {}) // the next frame may succeed
      isBusy = false
    }, NOTICE_MS)

    return () => {
      isOver = true
      clearInterval(timer)
      finder.close()
      closeLens(stream)
    }
  }, [isActive])

  return (
    <video
      ref={film}
      autoPlay
      muted
      playsInline
      aria-hidden
      // Mirrors only the preview, not the captured picture.
      style={{ width, height, objectFit: 'cover', transform: 'scaleX(-1)' }}
    />
  )
}
