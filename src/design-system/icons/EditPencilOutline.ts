/*
 * Lone pencil, using the same path data as the glyph in CreateActiveIcon.
 */
import { lineIcon } from './drawing/createIcon'

export const EditPencilOutline = lineIcon('M4 20h4L18.5 9.5a2.828 2.828 0 1 0-4-4L4 16zm9.5-13.5l4 4')
