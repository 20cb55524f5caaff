import { deviceHeight } from '@/foundation/constants/deviceSize'
import { device } from '@/platform/device'

/** From the lower edge of the player. */
export const CONTROL_BAR_BOTTOM = device.platform === 'ios' ? 100 : 70
const REACH = 44

/** Touches on the control bar of a video are not for the page. */
export const CONTROL_BAR_TOP = deviceHeight - CONTROL_BAR_BOTTOM - REACH
