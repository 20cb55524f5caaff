/*
 * Four corner brackets framing a face whose lower half is covered by a mask.
 */
import { lineIcon } from './drawing/createIcon'

export const FaceIdMaskIcon = lineIcon(
  'M4 8V6a2 2 0 0 1 2-2h2M4 16v2a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v2M16 20h2a2 2 0 0 0 2-2v-2M9 8.5h.01M15 8.5h.01M7 12.5l5-1.5l5 1.5v2.5a3 3 0 0 1-3 3h-4a3 3 0 0 1-3-3ZM10 15h4',
  { size: 24 },
)
