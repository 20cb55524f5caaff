import { solidIcon } from './drawing/createIcon'

export const AudioFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#EB5F9C' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#F7B9D5' },
    {
      d: 'M3 17a3 3 0 1 0 6 0a3 3 0 0 0-6 0m10 0a3 3 0 1 0 6 0a3 3 0 0 0-6 0M9 17V4h10v13M9 8h10',
      stroke: '#FFFFFF',
      strokeWidth: 2.4,
      transform: 'matrix(0.62 0 0 0.62 8.56 12.06)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
