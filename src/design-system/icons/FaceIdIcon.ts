/*
 * Four corner brackets framing a face with dot eyes and a smile.
 */
import { lineIcon } from './drawing/createIcon'

export const FaceIdIcon = lineIcon(
  'M4 8V6a2 2 0 0 1 2-2h2M4 16v2a2 2 0 0 0 2 2h2m8-16h2a2 2 0 0 1 2 2v2m-4 12h2a2 2 0 0 0 2-2v-2M9 10h.01M15 10h.01M9.5 15a3.5 3.5 0 0 0 5 0',
)
