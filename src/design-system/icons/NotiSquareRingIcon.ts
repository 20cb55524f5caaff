/*
 * Rounded square left open at the upper right for a small circle.
 */
import { lineIcon } from './drawing/createIcon'

export const NotiSquareRingIcon = lineIcon(
  'M10 6H7a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-3m-4-7a3 3 0 1 0 6 0a3 3 0 1 0-6 0',
)
