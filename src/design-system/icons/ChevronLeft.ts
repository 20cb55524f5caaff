import { lineIcon } from './drawing/createIcon'

export const ChevronLeft = lineIcon('M15 6l-6 6l6 6', { size: [10, 16], viewBox: '7 4 10 16' })
