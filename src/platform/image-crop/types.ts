/** In fractions of the picture's sides. */
export type Part = { x: number; y: number; width: number; height: number }

export type CutPicture = { path: string; mime: string }

/** Makes a JPEG file of that size out of a part of a picture. */
export type CutPart = (
  path: string,
  part: Part,
  size: { width: number; height: number },
) => Promise<CutPicture>
