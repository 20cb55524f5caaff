import { lineIcon } from './drawing/createIcon'

export const ChevronDown = lineIcon('M6 9l6 6l6-6', { size: [16, 10], viewBox: '4 7 16 10' })
