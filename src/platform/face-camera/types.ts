import type { ComponentType } from 'react'

/** In points of the camera's area, as the person sees themselves: mirrored. */
export type FaceBox = { x: number; y: number; width: number; height: number }

/** `uri` addresses the frame as a PNG picture, where one was asked for. */
export type DetectedFace = FaceBox & { uri?: string }

/** What to make of the frames: nothing, find a face, or find one and keep the picture. */
export type FaceWatch = 'rest' | 'detect' | 'capture'

export type FaceCameraProps = {
  /** Runs only while true. */
  isActive: boolean
  /** Followed at once, and also by a frame that is being looked at. */
  watch: FaceWatch
  /** A mask hides most of what a face is known by. */
  isMasked?: boolean
  /** The size on screen, in points. */
  width: number
  height: number
  /** The picture is gone once the answer has settled. */
  onFace(face: DetectedFace): Promise<void>
  /** What is wrong with the frame, as the back end would number it. A frame without a face says nothing. */
  onFailure(code: number): void
  /** There is no picture, or no longer one. */
  onLost(): void
}

/** The front camera with its preview. It looks for a face in at most one frame a second. */
export type FaceCamera = ComponentType<FaceCameraProps>
