/*
 * Box open on the right, with an arrow passing out through the gap.
 */
import { lineIcon } from './drawing/createIcon'

export const LogoutIcon = lineIcon(
  'M14 8V6a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-2M9 12h12l-3-3m0 6l3-3',
)
