import { responsiveHeight } from '@/design-system/theme/scaling'
import { device } from '@/platform/device'

/** The width and height of the picture beside a document's title. */
export const HEIGHT_ARTICLE = responsiveHeight(device.os === 'ios' ? 90 : 85)
