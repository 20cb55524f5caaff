/*
 * Purple page with a folded corner and the letters PNG, stroked G, P, N. The leading M19 12 only
 * positions the pen for m1 3.
 */
import { solidIcon } from './drawing/createIcon'

export const PngFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#9B51E0' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#D3B3F2' },
    {
      d: 'M19 12m1 3h-1a2 2 0 0 0-2 2v2a2 2 0 0 0 2 2h1v-3M5 18h1.5a1.5 1.5 0 0 0 0-3H5v6m6 0v-6l3 6v-6',
      stroke: '#FFFFFF',
      strokeWidth: 2,
      transform: 'matrix(0.95 0 0 0.95 4.6 3.4)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
