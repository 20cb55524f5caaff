/*
 * Clipboard with two text lines; its top edge breaks around the clip.
 */
import { lineIcon } from './drawing/createIcon'

export const EformIcon = lineIcon(
  'M9 5H7a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2h-2M9 5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2a2 2 0 0 1-2 2h-2a2 2 0 0 1-2-2m0 7h6m-6 4h6',
)
