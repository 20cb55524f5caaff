/*
 * Magnifier with a lens centred on (10, 10) and a diagonal handle.
 */
import { lineIcon } from './drawing/createIcon'

export const SearchIcon = lineIcon('M3 10a7 7 0 1 0 14 0a7 7 0 1 0-14 0m18 11l-6-6')
