/** In fractions of the picture's width and height. */
export type Part = { x: number; y: number; width: number; height: number }

export type CutPicture = { path: string; mime: string }

/** Crops `part` out of a picture and saves it as a JPEG of the given size. */
export type CutPart = (
  path: string,
  part: Part,
  size: { width: number; height: number },
) => Promise<CutPicture>
