/*
 * White person with part of a second one behind, on a teal disc; the 2.5 stroke shrinks to 1.55
 * units when scaled.
 */
import { solidIcon } from './drawing/createIcon'

export const GroupNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#158594' },
    {
      d: 'M5 7a4 4 0 1 0 8 0a4 4 0 1 0-8 0M3 21v-2a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v2m1-17.87a4 4 0 0 1 0 7.75M21 21v-2a4 4 0 0 0-3-3.85',
      stroke: '#FFFFFF',
      strokeWidth: 2.5,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
