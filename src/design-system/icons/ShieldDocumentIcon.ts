/*
 * Shield with a keyhole: a small circle above a short line.
 */
import { lineIcon } from './drawing/createIcon'

export const ShieldDocumentIcon = lineIcon(
  'M12 3a12 12 0 0 0 8.5 3A12 12 0 0 1 12 21A12 12 0 0 1 3.5 6A12 12 0 0 0 12 3M11 11a1 1 0 1 0 2 0a1 1 0 1 0-2 0m1 1v2.5',
)
