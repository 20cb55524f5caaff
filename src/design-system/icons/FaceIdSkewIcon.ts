/*
 * Framed face turned sideways: its eyes centre on x 13.75 instead of 12.
 */
import { lineIcon } from './drawing/createIcon'

export const FaceIdSkewIcon = lineIcon(
  'M4 8V6a2 2 0 0 1 2-2h2M4 16v2a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v2M16 20h2a2 2 0 0 0 2-2v-2M10.5 9.5h.01M17 9.5h.01M14 9.5v3.5h1.2M11 15.8a4 4 0 0 0 5-.3',
  { size: 24 },
)
