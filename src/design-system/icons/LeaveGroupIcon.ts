/*
 * Doorway with a knob, and an arrow leading out to the right.
 */
import { lineIcon } from './drawing/createIcon'

export const LeaveGroupIcon = lineIcon(
  'M13 12v.01M3 21h18M5 21V5a2 2 0 0 1 2-2h7.5M17 13.5V21M14 7h7m-3-3l3 3l-3 3',
)
