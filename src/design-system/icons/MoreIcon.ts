/*
 * Grid of three squares, with a circle in the lower right place.
 */
import { lineIcon } from './drawing/createIcon'

export const MoreIcon = lineIcon('M4 4h6v6H4zm10 0h6v6h-6zM4 14h6v6H4zm10 3a3 3 0 1 0 6 0a3 3 0 1 0-6 0')
