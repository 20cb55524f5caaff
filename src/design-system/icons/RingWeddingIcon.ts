/*
 * Two overlapping pink rings on a pale disc. The gem's tip is at y 9.5, the left ring's top, so
 * they touch.
 */
import { solidIcon } from './drawing/createIcon'

export const RingWeddingIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FDECF4' },
    {
      d: 'M3 15a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0 -11 0ZM10 15a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0 -11 0ZM6.5 3.5h4l1.5 2l-3.5 4l-3.5-4Z',
      stroke: '#EB5F9C',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 56 },
)
