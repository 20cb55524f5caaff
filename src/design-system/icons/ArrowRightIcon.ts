import { lineIcon } from './drawing/createIcon'

export const ArrowRightIcon = lineIcon('M5 12h14m-6 6l6-6m-6-6l6 6')
