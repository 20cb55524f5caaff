import type { CameraPosition } from './types'

type Size = { width: number; height: number }

/** A desktop has one camera, which serves for both positions. */
export const openLens = (position: CameraPosition, { width, height }: Size) =>
  navigator.mediaDevices.getUserMedia({
    video: {
      facingMode: position === 'back' ? 'environment' : 'user',
      width: { ideal: width },
      height: { ideal: height },
    },
  })

export const closeLens = (stream: MediaStream | undefined) => {
  for (const track of stream?.getTracks() ?? []) track.stop()
}

/** What the video shows at this moment, as a JPEG no larger than the given box. */
export async function drawFrame(video: HTMLVideoElement, largest?: Size) {
  const { videoWidth, videoHeight } = video
  if (!videoWidth) throw new Error('The camera is not ready')
  const scale = largest ? Math.min(1, largest.width / videoWidth, largest.height / videoHeight) : 1
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(videoWidth * scale)
  canvas.height = Math.round(videoHeight * scale)
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height)
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.92))
  if (!blob) throw new Error('The camera shows no picture')
  return { blob, width: canvas.width, height: canvas.height }
}
