/*
 * White arrow that hooks back and points right, on a purple disc; 0.62 scaling with 4.56 offsets
 * centres it.
 */
import { solidIcon } from './drawing/createIcon'

export const DelegateNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#9B51E0' },
    {
      d: 'M15 14l4-4l-4-4M19 10H8a4 4 0 1 0 0 8h1',
      stroke: '#FFFFFF',
      strokeWidth: 2.8,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
