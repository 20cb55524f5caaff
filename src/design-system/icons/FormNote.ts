/*
 * Sheet with three text lines, the last one shorter than the others.
 */
import { lineIcon } from './drawing/createIcon'

export const FormNote = lineIcon(
  'M5 5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2zm4 2h6m-6 4h6m-6 4h4',
)
