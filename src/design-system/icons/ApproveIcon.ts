import { solidIcon } from './drawing/createIcon'

export const ApproveIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#27AE60' },
    { d: 'M5 12l5 5L20 7', stroke: '#FFFFFF', strokeWidth: 3, transform: 'matrix(0.62 0 0 0.62 4.56 4.56)' },
  ],
  { size: 18 },
)
