/*
 * White wallet on a blue disc. Scaling by 0.54 gives 12.96 units, and 5.52 on each side makes up
 * the 24.
 */
import { solidIcon } from './drawing/createIcon'

export const QuiboPayRoundIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#2F80ED' },
    {
      d: 'M17 8V5a1 1 0 0 0-1-1H6a2 2 0 0 0 0 4h12a1 1 0 0 1 1 1v3m0 4v3a1 1 0 0 1-1 1H6a2 2 0 0 1-2-2V6M20 12v4h-4a2 2 0 0 1 0-4z',
      stroke: '#FFFFFF',
      strokeWidth: 2.1,
      transform: 'matrix(0.54 0 0 0.54 5.52 5.52)',
    },
  ],
  { size: 48 },
)
