/*
 * Calendar with a clock at the lower right, where its outline breaks.
 */
import { lineIcon } from './drawing/createIcon'

export const SchedulePostIcon = lineIcon(
  'M10.5 21H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3m-4-7v4M8 3v4m-4 4h10M14 18a4 4 0 1 0 8 0a4 4 0 1 0-8 0M18 16.5V18l.5.5',
)
