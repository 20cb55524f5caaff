/*
 * Blue page with a folded corner and the letters DOC, stroked in the order D, C, O. The transform
 * moves glyph point (12, 18) to (16, 20.5), centring the letters across the page.
 */
import { solidIcon } from './drawing/createIcon'

export const DocsFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#2F80ED' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#9CC4F8' },
    {
      d: 'M5 15v6h1a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2zm15 1.5a1.5 1.5 0 0 0-3 0v3a1.5 1.5 0 0 0 3 0M12.5 15a1.5 1.5 0 0 1 1.5 1.5v3a1.5 1.5 0 0 1-3 0v-3a1.5 1.5 0 0 1 1.5-1.5',
      stroke: '#FFFFFF',
      strokeWidth: 2,
      transform: 'matrix(0.95 0 0 0.95 4.6 3.4)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
