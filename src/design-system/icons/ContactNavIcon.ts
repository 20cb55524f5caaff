/*
 * Contact book holding a small person, with three tabs on its left edge.
 */
import { lineIcon } from './drawing/createIcon'

export const ContactNavIcon = lineIcon(
  'M20 6v12a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2M10 16h6M11 11a2 2 0 1 0 4 0a2 2 0 1 0-4 0M4 8h3m-3 4h3m-3 4h3',
)
