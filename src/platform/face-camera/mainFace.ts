import type { FaceBox } from './types'

/** More than one face is in the picture, as the back end numbers it. */
export const SEVERAL_FACES = 105

/** Somebody in the background does not count. */
const NEAR = 0.6

/** The face in front; a number when it is not clear which. */
export function mainFace<Face extends Pick<FaceBox, 'width'>>(faces: Face[]): Face | number | undefined {
  'worklet'
  let first: Face | undefined
  for (const face of faces) if (!first || face.width > first.width) first = face
  let near = 0
  for (const face of faces) if (first && face.width > first.width * NEAR) near++
  return near > 1 ? SEVERAL_FACES : first
}
