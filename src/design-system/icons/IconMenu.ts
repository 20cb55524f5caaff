/*
 * Three equal lines, spaced 6 units apart and centred on (12, 12).
 */
import { lineIcon } from './drawing/createIcon'

export const IconMenu = lineIcon('M4 6h16M4 12h16M4 18h16')
