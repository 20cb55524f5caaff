import type { ComponentType } from 'react'

/** In points within the preview, mirrored like the preview. */
export type FaceBox = { x: number; y: number; width: number; height: number }

/** `uri` is the address of the frame as a PNG. Only set if `watch` is "capture". */
export type DetectedFace = FaceBox & { uri?: string }

/** What to do with the frames: nothing, find a face, or find a face and save the frame. */
export type FaceWatch = 'rest' | 'detect' | 'capture'

export type FaceCameraProps = {
  /** The camera runs only while this is true. */
  isActive: boolean
  /** A change takes effect at once, also for the frame that is being processed. */
  watch: FaceWatch
  /** Set this for a person with a mask, whose face is harder to detect. */
  isMasked?: boolean
  /** The size on screen, in points. */
  width: number
  height: number
  /** Called with a face. The picture at `uri` is deleted when the returned promise settles. */
  onFace(face: DetectedFace): Promise<void>
  /** Called with the back end's error code for an unusable frame, but not for a frame without a face. */
  onFailure(code: number): void
  /** Called if the camera is not available or stops working. */
  onLost(): void
}

/** The front camera with a preview. Searches at most one frame per second for a face. */
export type FaceCamera = ComponentType<FaceCameraProps>
