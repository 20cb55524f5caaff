/*
 * Empty-list illustration: two stacked cards on a pale disc, with placeholder lines, a tick badge
 * and small plus signs around them.
 */
import { solidIcon } from './drawing/createIcon'

/**
 * Shapes run from back to front, so moving the white card later would hide its lines. The 140 by
 * 112 size matches the viewBox, which keeps the proportions.
 */
export const EmptyListCommonIcon = solidIcon(
  [
    { d: 'M20 56a50 50 0 1 0 100 0a50 50 0 1 0 -100 0Z', fill: '#FFF4EE' },
    {
      d: 'M44 30h52a10 10 0 0 1 10 10v36a10 10 0 0 1 -10 10h-52a10 10 0 0 1 -10 -10v-36a10 10 0 0 1 10 -10Z',
      fill: '#FFD9C7',
    },
    {
      d: 'M40 22h60a10 10 0 0 1 10 10v38a10 10 0 0 1 -10 10h-60a10 10 0 0 1 -10 -10v-38a10 10 0 0 1 10 -10Z',
      fill: '#FFFFFF',
      stroke: '#F3D9CC',
      strokeWidth: 1.5,
    },
    { d: 'M39 39a7 7 0 1 0 14 0a7 7 0 1 0 -14 0Z', fill: '#FFD9C7' },
    { d: 'M60 36h36M60 43h22M42 57h56M42 66h38', stroke: '#EFE3DD', strokeWidth: 4 },
    { d: 'M89 78a15 15 0 1 0 30 0a15 15 0 1 0 -30 0Z', fill: '#FA541C' },
    { d: 'M97.5 78.5l4.5 4.5l8.5-9', stroke: '#FFFFFF', strokeWidth: 3.5 },
    { d: 'M22 30v8M18 34h8M120 24v6M117 27h6', stroke: '#FFB99A', strokeWidth: 2 },
  ],
  { size: [140, 112], viewBox: '0 0 140 112' },
)
