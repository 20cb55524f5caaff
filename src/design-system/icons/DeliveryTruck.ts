/*
 * Orange truck on a pale disc. The half-size glyph spans 12 units, so an offset of 6 centres it on
 * 24.
 */
import { solidIcon } from './drawing/createIcon'

export const DeliveryTruck = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FFEFE6' },
    {
      d: 'M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0m10 0a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 17H3v-4M2 5h11v12m-4 0h6m4 0h2v-6h-8m0-5h5l3 5M3 9h4',
      stroke: '#FA541C',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 40 },
)
