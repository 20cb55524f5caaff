/*
 * Truck outline with a filled yellow bolt; the array mixes a plain path string with a styled
 * object.
 */
import { lineIcon } from './drawing/createIcon'

export const TruckBoltYellow = lineIcon(
  [
    'M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M15 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 17H3v-3M13 13v4M9 17h6M19 17h2v-6h-8M13 6h5l3 5M13 6v7',
    { d: 'M7.5 3L3 9.5h3.2L5 14l5-6.5H6.8Z', fill: '#FFB320' },
  ],
  { size: 24 },
)
