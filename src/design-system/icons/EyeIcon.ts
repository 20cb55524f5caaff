/*
 * Open eye: two curved lids around a pupil of radius 2.
 */
import { lineIcon } from './drawing/createIcon'

export const EyeIcon = lineIcon('M10 12a2 2 0 1 0 4 0a2 2 0 0 0-4 0M21 12q-3.6 6-9 6t-9-6q3.6-6 9-6t9 6')
