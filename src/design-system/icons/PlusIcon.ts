/*
 * Plus with two strokes of 14 units crossing at (12, 12).
 */
import { lineIcon } from './drawing/createIcon'

export const PlusIcon = lineIcon('M12 5v14m-7-7h14')
