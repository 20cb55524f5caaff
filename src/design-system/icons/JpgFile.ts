/*
 * Teal page with a folded corner and the letters JPG. The leading M19 12 draws nothing: m-8 6
 * moves on to (11, 18), where the P starts.
 */
import { solidIcon } from './drawing/createIcon'

export const JpgFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#158594' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#93C9D0' },
    {
      d: 'M19 12m-8 6h1.5a1.5 1.5 0 0 0 0-3H11v6m9-6h-1a2 2 0 0 0-2 2v2a2 2 0 0 0 2 2h1v-3M5 15h3v4.5a1.5 1.5 0 0 1-3 0',
      stroke: '#FFFFFF',
      strokeWidth: 2,
      transform: 'matrix(0.95 0 0 0.95 4.6 3.4)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
