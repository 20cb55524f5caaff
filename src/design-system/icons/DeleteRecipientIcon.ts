/*
 * Red bin on a pale red disc. Halving the glyph also halves its stroke, from 1.9 to 0.95 units.
 */
import { solidIcon } from './drawing/createIcon'

export const DeleteRecipientIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FDE9E9' },
    {
      d: 'M4 7h16m-10 4v6m4-6v6M5 7l1 12a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2l1-12M9 7V4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v3',
      stroke: '#EC2323',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 64 },
)
