import type { FaceBox } from './types'

/** The back end's error code for more than one face in the picture. */
export const SEVERAL_FACES = 105

/** Faces narrower than this share of the widest one are in the background and do not count. */
const NEAR = 0.6

/** The face in front. Returns the error code if several faces are about equally near. */
export function mainFace<Face extends Pick<FaceBox, 'width'>>(faces: Face[]): Face | number | undefined {
  'worklet'
  let first: Face | undefined
  for (const face of faces) if (!first || face.width > first.width) first = face
  let near = 0
  for (const face of faces) if (first && face.width > first.width * NEAR) near++
  return near > 1 ? SEVERAL_FACES : first
}
