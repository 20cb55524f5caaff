/*
 * White clock on a grey disc; scaling turns the 2.5 stroke into 2.5 × 0.62 = 1.55 units.
 */
import { solidIcon } from './drawing/createIcon'

export const ExpiredNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#888888' },
    {
      d: 'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M12 7v5l3 3',
      stroke: '#FFFFFF',
      strokeWidth: 2.5,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
