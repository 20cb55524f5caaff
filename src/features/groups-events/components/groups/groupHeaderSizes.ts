import { responsiveHeight } from '@/design-system/theme/scaling'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** Shared by the header of a group and its placeholder, so that nothing jumps when the group arrives. */
export const groupHeaderSizes = {
  cover: deviceWidth / 2.5,
  avatar: 100,
  // A thumb does not shrink with the screen.
  button: Math.max(36, responsiveHeight(36)),
  chip: Math.max(32, responsiveHeight(32)),
}
