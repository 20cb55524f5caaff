/*
 * Person with a minus sign to the right of the shoulders.
 */
import { lineIcon } from './drawing/createIcon'

export const UserRemoveIcon = lineIcon(
  'M8 7a4 4 0 1 0 8 0a4 4 0 0 0-8 0M6 21v-2a4 4 0 0 1 4-4h4q.523.002 1.009.128M16 19h6',
)
