import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

// Lengths in points of the window.

export const FRAME_CONTAINER_WIDTH = deviceWidth
/** Whole, so that its black ground does not show beyond the mask. */
export const FRAME_CONTAINER_HEIGHT = Math.round((deviceWidth * 640) / 480)
/** The side of the square in which the face belongs. */
export const FACE_BOUNDING_SIZE = 0.6 * deviceWidth
export const BOUNDING_CORNER_STROKE_WIDTH = Spacing.XXS
export const FACE_BOUNDING_CORNER_DURATION = 500
/** Of the circle through the square's corners. */
export const R_OUT_FACE_BOUNDING_CORNER = (FACE_BOUNDING_SIZE / 2) * Math.SQRT2
/** From the ring's lower edge to that of the frame. */
export const Y_MOVE_CORNER_FRAME = FRAME_CONTAINER_HEIGHT / 2 - R_OUT_FACE_BOUNDING_CORNER
