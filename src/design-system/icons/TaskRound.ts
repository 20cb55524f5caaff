/*
 * Orange sheet with two text lines and a tick on a pale disc; its outline breaks around the tick.
 */
import { solidIcon } from './drawing/createIcon'

export const TaskRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FFEFE6' },
    {
      d: 'M9.615 20H7a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v8m-3 5l2 2l4-4M9 8h4m-4 4h2',
      stroke: '#FA541C',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 40 },
)
