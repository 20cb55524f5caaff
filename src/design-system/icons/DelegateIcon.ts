/*
 * Person with an arrow at the lower right, pointing up and outwards.
 */
import { lineIcon } from './drawing/createIcon'

export const DelegateIcon = lineIcon(
  'M8 7a4 4 0 1 0 8 0a4 4 0 0 0-8 0M6 21v-2a4 4 0 0 1 4-4h3m3 7l5-5m0 4.5V17h-4.5',
)
