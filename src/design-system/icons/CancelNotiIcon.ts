import { solidIcon } from './drawing/createIcon'

export const CancelNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#888888' },
    {
      d: 'M18 6L6 18M6 6l12 12',
      stroke: '#FFFFFF',
      strokeWidth: 3,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
