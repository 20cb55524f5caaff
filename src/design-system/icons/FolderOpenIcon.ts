/*
 * Open folder; the arc after the z starts from (5, 19), where closing returns the pen.
 */
import { lineIcon } from './drawing/createIcon'

export const FolderOpenIcon = lineIcon(
  'M5 19l2.757-7.351A1 1 0 0 1 8.693 11H21a1 1 0 0 1 .986 1.164l-.996 5.211A2 2 0 0 1 19.026 19za2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h4l3 3h7a2 2 0 0 1 2 2v2',
)
