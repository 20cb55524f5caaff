/*
 * Grey page with a folded corner and the triangle from PlayIcon; the transform moves its point
 * (12, 12) to (16, 19.5).
 */
import { solidIcon } from './drawing/createIcon'

export const Mp4 = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#5F5D70' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#B3B2BC' },
    {
      d: 'M6 4v16a1 1 0 0 0 1.524.852l13-8a1 1 0 0 0 0-1.704l-13-8A1 1 0 0 0 6 4',
      fill: '#FFFFFF',
      transform: 'matrix(0.62 0 0 0.62 8.56 12.06)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
