/*
 * Three lines of length 16, 12 and 6, centred on x 12.
 */
import { lineIcon } from './drawing/createIcon'

export const FilterStairIcon = lineIcon('M4 6h16M6 12h12m-9 6h6')
