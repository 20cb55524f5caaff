import { FontSize } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

export const MAX_ATTACHMENT_WIDTH = deviceWidth / 2
export const AUTHOR_AVATAR_SIZE = FontSize.LS * 2
export const DETAIL_MARGIN = 8
export const COMMON_MARGIN = 12
