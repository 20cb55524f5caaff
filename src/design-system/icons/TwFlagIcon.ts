/*
 * Round flag: a red disc, a blue upper left quarter and a white twelve-pointed star centred on
 * (7.2, 7.2). The star comes last to stay visible.
 */
import { solidIcon } from './drawing/createIcon'

export const TwFlagIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#DE2910' },
    { d: 'M12 12V0A12 12 0 0 0 0 12Z', fill: '#0B2E8A' },
    {
      d: 'M7.2 3.5L7.77 5.06L9.05 4L8.77 5.63L10.4 5.35L9.34 6.63L10.9 7.2L9.34 7.77L10.4 9.05L8.77 8.77L9.05 10.4L7.77 9.34L7.2 10.9L6.63 9.34L5.35 10.4L5.63 8.77L4 9.05L5.06 7.77L3.5 7.2L5.06 6.63L4 5.35L5.63 5.63L5.35 4L6.63 5.06Z',
      fill: '#FFFFFF',
    },
  ],
  { size: 24 },
)
