/*
 * Three small circles in a column, drawn middle, bottom, then top.
 */
import { lineIcon } from './drawing/createIcon'

export const MoreVerticalIcon = lineIcon(
  'M11 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0m0 7a1 1 0 1 0 2 0a1 1 0 1 0-2 0m0-14a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
)
