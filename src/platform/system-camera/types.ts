export type TakenPicture = {
  path: string
  mime: string
  size: number
  width: number
  height: number
  filename?: string
  /** What the device calls the picture, where it does. */
  localId?: string
}

/** Opens the system's camera for one picture, made no larger than the given box; nothing when the person cancels. */
export type TakePicture = (largest: { width: number; height: number }) => Promise<TakenPicture | undefined>
