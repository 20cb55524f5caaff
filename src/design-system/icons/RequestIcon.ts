/*
 * Page with a folded corner and a plus centred on (12, 14).
 */
import { lineIcon } from './drawing/createIcon'

export const RequestIcon = lineIcon(
  'M14 3v4a1 1 0 0 0 1 1h4M17 21H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v11a2 2 0 0 1-2 2m-5-10v6m-3-3h6',
)
