import { lineIcon } from './drawing/createIcon'

export const CaretRight = lineIcon('M9 6l6 6l-6 6', { size: [10, 16], viewBox: '7 4 10 16' })
