/*
 * Bank card with a stripe; the .01-long segment serves as a dot.
 */
import { lineIcon } from './drawing/createIcon'

export const CreditCardIcon = lineIcon(
  'M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3zm0 2h18M7 15h.01M11 15h2',
  { size: 16 },
)
