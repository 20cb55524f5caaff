/*
 * Plus with 6-unit strokes, centred inside a circle of radius 9.
 */
import { lineIcon } from './drawing/createIcon'

export const PlusOtherIcon = lineIcon('M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m6 0h6m-3-3v6')
