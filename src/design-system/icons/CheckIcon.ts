import { lineIcon } from './drawing/createIcon'

export const CheckIcon = lineIcon('M5 12l5 5L20 7')
