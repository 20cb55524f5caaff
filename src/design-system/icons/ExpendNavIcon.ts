/*
 * Receipt with a zigzag bottom edge and a dollar sign in it.
 */
import { lineIcon } from './drawing/createIcon'

export const ExpendNavIcon = lineIcon(
  'M5 21V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2l-2 2l-2-2l-2 2l-2-2zM14.8 8A2 2 0 0 0 13 7h-2a2 2 0 1 0 0 4h2a2 2 0 1 1 0 4h-2a2 2 0 0 1-1.8-1M12 6v10',
)
