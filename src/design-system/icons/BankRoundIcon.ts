import { solidIcon } from './drawing/createIcon'

export const BankRoundIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#27AE60' },
    {
      d: 'M3 21h18M3 10h18M5 6l7-3l7 3M4 10v11m16-11v11M8 14v3m4-3v3m4-3v3',
      stroke: '#FFFFFF',
      strokeWidth: 2.1,
      transform: 'matrix(0.54 0 0 0.54 5.52 5.52)',
    },
  ],
  { size: 48 },
)
