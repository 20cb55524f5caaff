/*
 * Filled upright pin in one closed outline; a reshaped path must also go into PinNotiIcon, which
 * repeats it.
 */
import { solidIcon } from './drawing/createIcon'

export const PinFillIcon = solidIcon(
  'M16 3a1 1 0 0 1 .117 1.993L16 5v4.764l1.894 3.789a1 1 0 0 1 .1.331L18 14v2a1 1 0 0 1-.883.993L17 17h-4v4a1 1 0 0 1-1.993.117L11 21v-4H7a1 1 0 0 1-.993-.883L6 16v-2a1 1 0 0 1 .06-.34l.046-.107L8 9.762V5a1 1 0 0 1-.117-1.993L8 3z',
)
