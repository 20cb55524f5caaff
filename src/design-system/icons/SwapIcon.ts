/*
 * Two arrows, the upper pointing right and the lower pointing left.
 */
import { lineIcon } from './drawing/createIcon'

export const SwapIcon = lineIcon('M7 10h14l-4-4m0 8H3l4 4')
