/*
 * White pencil on an orange disc, scaled to 13.92 units, which leaves 5.04 on each side.
 */
import { solidIcon } from './drawing/createIcon'

export const CreateActiveIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FA541C' },
    {
      d: 'M4 20h4L18.5 9.5a2.828 2.828 0 1 0-4-4L4 16zm9.5-13.5l4 4',
      stroke: '#FFFFFF',
      strokeWidth: 2.1,
      transform: 'matrix(0.58 0 0 0.58 5.04 5.04)',
    },
  ],
  { size: 32 },
)
