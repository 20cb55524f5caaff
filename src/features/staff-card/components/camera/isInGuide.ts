import type { FaceBox } from '@/platform/face-camera'
import { FACE_BOUNDING_SIZE, FRAME_CONTAINER_HEIGHT, FRAME_CONTAINER_WIDTH } from './frameConstants'

/** Slightly larger than the area marked on screen, because nobody holds perfectly still. */
const SIZE_BOX_MORE_EXTRA = FACE_BOUNDING_SIZE + 50

const fits = (start: number, length: number, room: number) => {
  const from = (room - SIZE_BOX_MORE_EXTRA) / 2
  return length > 0 && start >= from && start + length <= from + SIZE_BOX_MORE_EXTRA
}

/** Whether the whole face lies inside the guide. */
export const isInGuide = ({ x, y, width, height }: FaceBox) =>
  fits(x, width, FRAME_CONTAINER_WIDTH) && fits(y, height, FRAME_CONTAINER_HEIGHT)
