import { lineIcon } from './drawing/createIcon'

export const CloseOutlinedIcon = lineIcon('M18 6L6 18M6 6l12 12')
