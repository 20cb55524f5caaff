/*
 * Filled white head and shoulders on a teal disc; scaling by 0.52 with offsets of 5.76 centres the
 * figure.
 */
import { solidIcon } from './drawing/createIcon'

export const UserRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#158594' },
    {
      d: 'M12 2a5 5 0 1 1-5 5l.005-.217A5 5 0 0 1 12 2m2 12a5 5 0 0 1 5 5v1a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z',
      fill: '#FFFFFF',
      transform: 'matrix(0.52 0 0 0.52 5.76 5.76)',
    },
  ],
  { size: 40 },
)
