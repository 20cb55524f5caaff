/*
 * Chain link broken by a diagonal slash from corner to corner.
 */
import { lineIcon } from './drawing/createIcon'

export const LinkOffIcon = lineIcon(
  'M9 15l3-3m2-2l1-1m-4-3l.463-.536a5 5 0 0 1 7.071 7.072L18 13M3 3l18 18m-8-3l-.397.534a5.07 5.07 0 0 1-7.127 0a4.97 4.97 0 0 1 0-7.071L6 11',
)
