import { deviceHeight } from '@/foundation/constants/deviceSize'
import { device } from '@/platform/device'

/** Distance from the bottom edge of the player. */
export const CONTROL_BAR_BOTTOM = device.platform === 'ios' ? 100 : 70
const REACH = 44

/** Touches below this position belong to the video's control bar and do not move the page. */
export const CONTROL_BAR_TOP = deviceHeight - CONTROL_BAR_BOTTOM - REACH
