/*
 * Orange phone above three asterisks, on a pale disc. The phone's outline is open at the bottom,
 * where the middle asterisk sits.
 */
import { solidIcon } from './drawing/createIcon'

export const OtpIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#FFEFE6' },
    {
      d: 'M12 17v4m-2-1l4-2m-4 0l4 2m-9-3v4m-2-1l4-2m-4 0l4 2m12-3v4m-2-1l4-2m-4 0l4 2M7 14V6a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v8m-6-9h2m-1 12v.01',
      stroke: '#FA541C',
      strokeWidth: 1.9,
      transform: 'matrix(0.5 0 0 0.5 6 6)',
    },
  ],
  { size: 96 },
)
