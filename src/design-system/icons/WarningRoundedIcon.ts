import { solidIcon } from './drawing/createIcon'

export const WarningRoundedIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FFB320' },
    {
      d: 'M12 5v8M12 18.5v.01',
      stroke: '#FFFFFF',
      strokeWidth: 3.4,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
