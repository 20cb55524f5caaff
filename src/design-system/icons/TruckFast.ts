/*
 * Truck with two short speed lines on its left side.
 */
import { lineIcon } from './drawing/createIcon'

export const TruckFast = lineIcon(
  'M6 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M16 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10 17h6M20 17h2v-6h-8M14 6h4.5l3.5 5M14 17V5H6M2 8.5h6M3.5 12h5M6 17H4.5v-2',
  { size: 24 },
)
