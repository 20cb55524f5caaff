/*
 * White person with a plus on a blue disc. Since 24 × 0.62 + 2 × 4.56 = 24, the glyph stays
 * centred.
 */
import { solidIcon } from './drawing/createIcon'

export const ConnectNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#2F80ED' },
    {
      d: 'M8 7a4 4 0 1 0 8 0a4 4 0 0 0-8 0m8 12h6m-3-3v6M6 21v-2a4 4 0 0 1 4-4h4',
      stroke: '#FFFFFF',
      strokeWidth: 2.5,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
