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

/**
 * Opens the system's camera for one picture, made no larger than the given box; nothing when the person cancels.
 * `labels` name the buttons to a screen reader, where the system has no camera app of its own.
 */
export type TakePicture = (
  largest: { width: number; height: number },
  labels: { cancel: string; take: string; again: string; use: string },
) => Promise<TakenPicture | undefined>
