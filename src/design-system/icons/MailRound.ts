/*
 * Filled white envelope on a red disc. Body and flap are separate subpaths, and the gap between
 * them shows red as the crease.
 */
import { solidIcon } from './drawing/createIcon'

export const MailRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#EC2323' },
    {
      d: 'M22 7.535V17a3 3 0 0 1-2.824 2.995L19 20H5a3 3 0 0 1-2.995-2.824L2 17V7.535l9.445 6.297l.116.066a1 1 0 0 0 .878 0l.116-.066zM19 4c1.08 0 2.027.57 2.555 1.427L12 11.797l-9.555-6.37a3 3 0 0 1 2.354-1.42L5 4z',
      fill: '#FFFFFF',
      transform: 'matrix(0.52 0 0 0.52 5.76 5.76)',
    },
  ],
  { size: 40 },
)
