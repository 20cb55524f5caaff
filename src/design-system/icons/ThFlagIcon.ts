/*
 * Round flag of nested bands: red, then white for y 4–20, then dark blue for y 8–16, in that
 * order.
 */
import { solidIcon } from './drawing/createIcon'

export const ThFlagIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#D8232A' },
    { d: 'M3.06 4L20.94 4A12 12 0 0 1 20.94 20L3.06 20A12 12 0 0 1 3.06 4Z', fill: '#FFFFFF' },
    { d: 'M0.69 8L23.31 8A12 12 0 0 1 23.31 16L0.69 16A12 12 0 0 1 0.69 8Z', fill: '#2D2A4A' },
  ],
  { size: 24 },
)
