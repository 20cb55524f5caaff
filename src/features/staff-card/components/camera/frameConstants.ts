import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

// All lengths are in points.

export const FRAME_CONTAINER_WIDTH = deviceWidth
/** Rounded, so that the frame's black background does not show at the edge of the mask. */
export const FRAME_CONTAINER_HEIGHT = Math.round((deviceWidth * 640) / 480)
/** The side of the square area for the face. */
export const FACE_BOUNDING_SIZE = 0.6 * deviceWidth
export const BOUNDING_CORNER_STROKE_WIDTH = Spacing.XXS
export const FACE_BOUNDING_CORNER_DURATION = 500
/** Radius of the circle through the square's corners. */
export const R_OUT_FACE_BOUNDING_CORNER = (FACE_BOUNDING_SIZE / 2) * Math.SQRT2
/** Distance from the ring's lower edge to the frame's lower edge. */
export const Y_MOVE_CORNER_FRAME = FRAME_CONTAINER_HEIGHT / 2 - R_OUT_FACE_BOUNDING_CORNER
