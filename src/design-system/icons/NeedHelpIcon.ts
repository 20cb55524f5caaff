/*
 * Blue lifebuoy on a pale blue disc: two rings joined by four diagonals. Half scale turns the 1.9
 * stroke into 0.95 units.
 */
import { solidIcon } from './drawing/createIcon'

export const NeedHelpIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#E6F0FD' },
    {
      d: 'M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0m12 3l3.35 3.35M9 15l-3.35 3.35m0-12.7L9 9m9.35-3.35L15 9',
      stroke: '#2F80ED',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 40 },
)
