/*
 * One large and two small four-pointed stars, outlined in white on an orange disc. Scaling by 0.6
 * leaves 4.8 units on each side.
 */
import { solidIcon } from './drawing/createIcon'

export const LogoCopilot = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FA541C' },
    {
      d: 'M16 18a2 2 0 0 1 2 2a2 2 0 0 1 2-2a2 2 0 0 1-2-2a2 2 0 0 1-2 2m0-12a2 2 0 0 1 2 2a2 2 0 0 1 2-2a2 2 0 0 1-2-2a2 2 0 0 1-2 2M9 18a6 6 0 0 1 6-6a6 6 0 0 1-6-6a6 6 0 0 1-6 6a6 6 0 0 1 6 6',
      stroke: '#FFFFFF',
      strokeWidth: 1.9,
      transform: 'matrix(0.6 0 0 0.6 4.8 4.8)',
    },
  ],
  { size: 40 },
)
