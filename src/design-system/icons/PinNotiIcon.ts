/*
 * White pin on a red disc, with the same path data as PinFillIcon. It is filled, not stroked, so
 * scaling affects only its size and place.
 */
import { solidIcon } from './drawing/createIcon'

export const PinNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#EC2323' },
    {
      d: 'M16 3a1 1 0 0 1 .117 1.993L16 5v4.764l1.894 3.789a1 1 0 0 1 .1.331L18 14v2a1 1 0 0 1-.883.993L17 17h-4v4a1 1 0 0 1-1.993.117L11 21v-4H7a1 1 0 0 1-.993-.883L6 16v-2a1 1 0 0 1 .06-.34l.046-.107L8 9.762V5a1 1 0 0 1-.117-1.993L8 3z',
      fill: '#FFFFFF',
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
