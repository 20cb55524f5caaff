/*
 * Notebook with a vertical spine line and two short text lines.
 */
import { lineIcon } from './drawing/createIcon'

export const NoteBook = lineIcon(
  'M6 4h11a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1m3 0v18m4-14h2m-2 4h2',
)
