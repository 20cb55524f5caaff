import { solidIcon } from './drawing/createIcon'

export const VnFlagIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#DA251D' },
    {
      d: 'M12 5.6L13.44 10.02L18.09 10.02L14.33 12.76L15.76 17.18L12 14.44L8.24 17.18L9.67 12.76L5.91 10.02L10.56 10.02Z',
      fill: '#FFDD33',
    },
  ],
  { size: 24 },
)
