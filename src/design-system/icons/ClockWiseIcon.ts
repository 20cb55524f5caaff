import { lineIcon } from './drawing/createIcon'

export const ClockWiseIcon = lineIcon('M4.05 11a8 8 0 1 1 .5 4m-.5 5v-5h5')
