/*
 * Blue page with a folded corner and text lines on a pale blue disc, drawn at half scale and
 * centred.
 */
import { solidIcon } from './drawing/createIcon'

export const FormRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#E6F0FD' },
    {
      d: 'M14 3v4a1 1 0 0 0 1 1h4M17 21H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v11a2 2 0 0 1-2 2M9 9h1m-1 4h6m-6 4h6',
      stroke: '#2F80ED',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 40 },
)
