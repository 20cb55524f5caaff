import { lineIcon } from './drawing/createIcon'

export const ActivitiesIcon = lineIcon('M3 12h4l3 8l4-16l3 8h4')
