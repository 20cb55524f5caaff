import type { ComponentType, Ref } from 'react'

export type CameraPosition = 'back' | 'front'

/** Sizes are in pixels, and undefined if the camera does not report them. */
export type CapturedPhoto = { path: string; width?: number; height?: number }
/** `duration` is in seconds. */
export type CapturedVideo = CapturedPhoto & { duration: number }

export interface CameraHandle {
  takePhoto(): Promise<CapturedPhoto>
  /** Resolves when the recording has stopped, with undefined if it was cancelled. */
  record(): Promise<CapturedVideo | undefined>
  stopRecording(): void
  cancelRecording(): void
}

export type CameraProps = {
  ref: Ref<CameraHandle>
  position: CameraPosition
  mode: 'photo' | 'video'
  /** The camera runs only while this is true. */
  isActive: boolean
  recordsSound: boolean
  videoMegabitsPerSecond: number
  /** Reports whether the camera at this position is available. */
  onAvailable(isAvailable: boolean): void
}

/** A live camera preview that fills its parent. Videos are H.264, as MOV on iPhones and as MP4 elsewhere. */
export type Camera = ComponentType<CameraProps>
