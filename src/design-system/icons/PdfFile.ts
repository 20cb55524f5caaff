/*
 * Red page with a folded corner and the letters PDF, stroked in the order P, F, D. Relative moves
 * link them, so shifting one shifts later ones.
 */
import { solidIcon } from './drawing/createIcon'

export const PdfFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#E5403A' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#F49A95' },
    {
      d: 'M5 18h1.5a1.5 1.5 0 0 0 0-3H5v6m12-3h2m1-3h-3v6m-6-6v6h1a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2z',
      stroke: '#FFFFFF',
      strokeWidth: 2,
      transform: 'matrix(0.95 0 0 0.95 4.6 3.4)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
