/*
 * Purple headset on a pale purple disc, repeating the path data of SupportCenterIcon, so a change
 * of shape must be made in both.
 */
import { solidIcon } from './drawing/createIcon'

export const SupportRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#F3EAFC' },
    {
      d: 'M4 14v-3a8 8 0 1 1 16 0v3m-2 5c0 1.657-2.686 3-6 3M4 14a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zm11 0a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2z',
      stroke: '#9B51E0',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 40 },
)
