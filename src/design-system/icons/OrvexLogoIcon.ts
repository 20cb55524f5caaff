/*
 * Orange ring open at the upper right, where a .01-long stroke forms a dot.
 */
import { lineIcon } from './drawing/createIcon'

export const OrvexLogoIcon = lineIcon(
  [
    { d: 'M13.8 3.7a8.5 8.5 0 1 0 6.5 6.5', strokeWidth: 4 },
    { d: 'M18.8 5.2h.01', strokeWidth: 5.4 },
  ],
  { size: 44, ink: '#FA541C' },
)
