/*
 * Filled white square with rounded corners; the path holds no circle.
 */
import { solidIcon } from './drawing/createIcon'

export const IconCircleStop = solidIcon(
  'M17 4H7a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3',
  { ink: '#FFFFFF' },
)
