/*
 * Open book, with both covers and the spine as verticals.
 */
import { lineIcon } from './drawing/createIcon'

export const DocumentIcon = lineIcon(
  'M3 19a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6v13m9-13v13m9-13v13',
)
