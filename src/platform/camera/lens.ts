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

/** Calls `tell` if another app takes the camera or it is unplugged, but not after `closeLens`. */
export const onLensLost = (stream: MediaStream, tell: () => void) => {
  for (const track of stream.getVideoTracks()) track.addEventListener('ended', tell)
}

export const closeLens = (stream: MediaStream | undefined) => {
  for (const track of stream?.getTracks() ?? []) track.stop()
}
