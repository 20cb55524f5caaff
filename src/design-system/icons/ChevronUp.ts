import { lineIcon } from './drawing/createIcon'

export const ChevronUp = lineIcon('M6 15l6-6l6 6', { size: [16, 10], viewBox: '4 7 16 10' })
