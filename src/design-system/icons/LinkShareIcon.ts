/*
 * Chain link with an arrow pointing up and outwards at the lower right.
 */
import { lineIcon } from './drawing/createIcon'

export const LinkShareIcon = lineIcon(
  'M9 15l6-6m-4-3l.463-.536a5 5 0 0 1 7.071 7.072L18 13m-5.264 5.356l-.133.178a5.067 5.067 0 0 1-7.127 0a4.97 4.97 0 0 1 0-7.071L6 11m10 11l5-5m0 4.5V17h-4.5',
)
