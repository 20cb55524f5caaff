/*
 * Empty circle of radius 9 in grey ink, with no inner dot.
 */
import { lineIcon } from './drawing/createIcon'

export const RadioUncheckIcon = lineIcon('M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0', { ink: '#BDBDBD' })
