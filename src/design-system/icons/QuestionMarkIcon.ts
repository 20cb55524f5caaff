/*
 * Question mark whose dot is a .01-long stroke at (12, 19).
 */
import { lineIcon } from './drawing/createIcon'

export const QuestionMarkIcon = lineIcon(
  'M8 8a3.5 3 0 0 1 3.5-3h1A3.5 3 0 0 1 16 8a3 3 0 0 1-2 3a3 4 0 0 0-2 4m0 4v.01',
)
