import { responsiveHeight } from '@/design-system/theme/scaling'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** Shared by the group header and its placeholder, so that the layout does not shift when the group loads. */
export const groupHeaderSizes = {
  cover: deviceWidth / 2.5,
  avatar: 100,
  // Minimum heights, because touch targets must not shrink with the screen.
  button: Math.max(36, responsiveHeight(36)),
  chip: Math.max(32, responsiveHeight(32)),
}
