export interface CropRequest {
  path: string
  /** Of the result, in pixels; the frame has the same shape. */
  width: number
  height: number
  /** Shows the frame as a circle; the result stays square. */
  isRound: boolean
  title: string
  confirmLabel: string
  cancelLabel: string
}

export type CroppedPicture = { path: string; mime: string; filename?: string }

/** Lets the person choose a part of a picture; nothing when they cancel. */
export type CropPicture = (request: CropRequest) => Promise<CroppedPicture | undefined>
