import { drawFrame } from '@/platform/drawFrame'
import type { MakeVideoPoster, RemoveVideoPosters } from './types'

export type { VideoPoster } from './types'

const LONGEST_WAIT = 15_000
/** Posters fill only small tiles and may stay in memory for long, so they are scaled down. */
const LARGEST = { width: 960, height: 960 }

const event = (video: HTMLVideoElement, name: string) =>
  new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The video does not load')), LONGEST_WAIT)
    const settle = (done: () => void) => () => {
      clearTimeout(timer)
      done()
    }
    video.addEventListener(name, settle(resolve), { once: true })
    video.addEventListener(
      'error',
      settle(() => reject(new Error('The video cannot be read'))),
      { once: true },
    )
  })

export const makeVideoPoster: MakeVideoPoster = async (address) => {
  const video = document.createElement('video')
  try {
    video.crossOrigin = 'anonymous' // otherwise the browser does not allow reading the canvas
    video.muted = true
    video.preload = 'auto'
    video.src = address
    await event(video, 'loadeddata')
    // The very first frame is often black.
    const sought = event(video, 'seeked')
    video.currentTime = Math.min(0.1, video.duration / 2 || 0)
    await sought

    const { blob } = await drawFrame(video, LARGEST, 0.8)
    return { uri: URL.createObjectURL(blob), width: video.videoWidth, height: video.videoHeight }
  } finally {
    video.removeAttribute('src')
    video.load()
  }
}

export const removeVideoPosters: RemoveVideoPosters = async (posters) => {
  for (const { uri } of posters) URL.revokeObjectURL(uri)
}
