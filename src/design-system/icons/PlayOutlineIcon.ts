/*
 * White play button over a translucent black disc. The ring's outer edge is at 11 + 0.5 = 11.5,
 * inside the 12-unit limit.
 */
import { solidIcon } from './drawing/createIcon'

export const PlayOutlineIcon = solidIcon(
  [
    { d: 'M0.8 12a11.2 11.2 0 1 0 22.4 0a11.2 11.2 0 1 0 -22.4 0Z', fill: '#000000', opacity: 0.4 },
    { d: 'M1 12a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z', stroke: '#FFFFFF', strokeWidth: 1 },
    { d: 'M9.5 7.8v8.4a.6.6 0 0 0 .9.5l6.7-4.2a.6.6 0 0 0 0-1l-6.7-4.2a.6.6 0 0 0-.9.5Z', fill: '#FFFFFF' },
  ],
  { size: 48 },
)
