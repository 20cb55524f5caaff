/*
 * Closed folder with a tab at the upper left, sized 16.
 */
import { lineIcon } from './drawing/createIcon'

export const MyFoldersIcon = lineIcon(
  'M5 4h4l3 3h7a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2',
  { size: 16 },
)
