import { responsiveHeight } from '@/design-system/theme/scaling'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** Shared by the header of a group and its placeholder, so that nothing jumps when the group arrives. */
export const groupHeaderSizes = {
  cover: deviceWidth / 2.5,
  avatar: 100,
  button: responsiveHeight(36),
  chip: responsiveHeight(32),
}
