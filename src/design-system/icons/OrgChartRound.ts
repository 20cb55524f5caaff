/*
 * White organisation chart on an amber disc: one box above two, joined by a bracket. Since 24 ×
 * 0.52 = 12.48, offsets of 5.76 centre it; the stroke becomes about 1.09 units.
 */
import { solidIcon } from './drawing/createIcon'

export const OrgChartRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FFB320' },
    {
      d: 'M3 17a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zm12 0a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2a2 2 0 0 1-2 2h-2a2 2 0 0 1-2-2zM9 5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2a2 2 0 0 1-2 2h-2a2 2 0 0 1-2-2zM6 15v-1a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v1m-6-6v3',
      stroke: '#FFFFFF',
      strokeWidth: 2.1,
      transform: 'matrix(0.52 0 0 0.52 5.76 5.76)',
    },
  ],
  { size: 40 },
)
