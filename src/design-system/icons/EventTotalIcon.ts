/*
 * Calendar with a pie chart over its open lower right corner.
 */
import { lineIcon } from './drawing/createIcon'

export const EventTotalIcon = lineIcon(
  'M11.795 21H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v4m-1 3v4h4M14 18a4 4 0 1 0 8 0a4 4 0 1 0-8 0m1-15v4M7 3v4m-4 4h16',
)
