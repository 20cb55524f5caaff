import type { ComponentType, Ref } from 'react'

export type CameraPosition = 'back' | 'front'

/** Sizes are in pixels and missing where the camera tells none. */
export type CapturedPhoto = { path: string; width?: number; height?: number }
/** The length is in seconds. */
export type CapturedVideo = CapturedPhoto & { duration: number }

export interface CameraHandle {
  takePhoto(): Promise<CapturedPhoto>
  /** Resolves when the recording has stopped, with nothing if it was cancelled. */
  record(): Promise<CapturedVideo | undefined>
  stopRecording(): void
  cancelRecording(): void
}

export type CameraProps = {
  ref: Ref<CameraHandle>
  position: CameraPosition
  mode: 'photo' | 'video'
  /** Shows what the lens sees only while true. */
  isActive: boolean
  recordsSound: boolean
  videoMegabitsPerSecond: number
  /** Whether there is a camera at this position. */
  onAvailable(isAvailable: boolean): void
}

/** A live camera that fills its parent. Videos hold H.264: in a MOV file on an iPhone, else in an MP4. */
export type Camera = ComponentType<CameraProps>
