import { solidIcon } from './drawing/createIcon'

export const BlankFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#C4C4CC' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#E4E4E9' },
    {
      d: 'M5 7h14M5 12h14M5 17h8',
      stroke: '#FFFFFF',
      strokeWidth: 2.6,
      transform: 'matrix(0.62 0 0 0.62 8.56 12.06)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
