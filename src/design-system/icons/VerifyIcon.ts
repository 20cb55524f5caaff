import { solidIcon } from './drawing/createIcon'

export const VerifyIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#E0E0E0' },
    {
      d: 'M11.46 20.846A12 12 0 0 1 3.5 6A12 12 0 0 0 12 3a12 12 0 0 0 8.5 3a12 12 0 0 1-.09 7.06M15 19l2 2l4-4',
      stroke: '#FFFFFF',
      strokeWidth: 2.1,
      transform: 'matrix(0.58 0 0 0.58 5.04 5.04)',
    },
  ],
  { size: 32 },
)
