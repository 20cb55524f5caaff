/*
 * White square tile with a T, and two people partly hidden behind it, on a violet disc. Offsets of
 * 5.04 centre the 13.92-unit glyph.
 */
import { solidIcon } from './drawing/createIcon'

export const MicrosoftTeamsRound = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#5B5FC7' },
    {
      d: 'M3 7h10v10H3zm3 3h4m-2 0v4M8.104 17c.47 2.274 2.483 4 4.896 4a5 5 0 0 0 5-5V9h-5m5 9a4 4 0 0 0 4-4V9h-4M13.003 8.83a3 3 0 1 0-1.833-1.833M15.83 8.36a2.5 2.5 0 1 0 .594-4.117',
      stroke: '#FFFFFF',
      strokeWidth: 1.8,
      transform: 'matrix(0.58 0 0 0.58 5.04 5.04)',
    },
  ],
  { size: 40 },
)
