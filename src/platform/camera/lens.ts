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

/** Another app took the camera, or somebody pulled its plug. Closing it from here is no loss. */
export const onLensLost = (stream: MediaStream, tell: () => void) => {
  for (const track of stream.getVideoTracks()) track.addEventListener('ended', tell)
}

export const closeLens = (stream: MediaStream | undefined) => {
  for (const track of stream?.getTracks() ?? []) track.stop()
}
