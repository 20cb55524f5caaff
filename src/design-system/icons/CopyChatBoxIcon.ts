/*
 * Rounded square in front of a second one, whose outline stops where the front one covers it.
 */
import { lineIcon } from './drawing/createIcon'

export const CopyChatBoxIcon = lineIcon(
  'M7 9.667A2.667 2.667 0 0 1 9.667 7h8.666A2.667 2.667 0 0 1 21 9.667v8.666A2.667 2.667 0 0 1 18.333 21H9.667A2.667 2.667 0 0 1 7 18.333zM4.012 16.737A2 2 0 0 1 3 15V5c0-1.1.9-2 2-2h10c.75 0 1.158.385 1.5 1',
)
