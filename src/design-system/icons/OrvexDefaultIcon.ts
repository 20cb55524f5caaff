/*
 * Grey wordmark of five stroked letters; size and viewBox are both 49 by 24, so it is not
 * stretched.
 */
import { lineIcon } from './drawing/createIcon'

export const OrvexDefaultIcon = lineIcon(
  [
    {
      d: 'M2.5 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M15 16V8h2.6a2.5 2.5 0 0 1 0 5H15M17.8 13l2.4 3M23.5 8l3.2 8L30 8M38.5 8h-5v8h5M33.5 12h4.3M41.5 8l5.5 8M47 8l-5.5 8',
      strokeWidth: 2.4,
    },
  ],
  { size: [49, 24], viewBox: '0 0 49 24', ink: '#BDBDBD' },
)
