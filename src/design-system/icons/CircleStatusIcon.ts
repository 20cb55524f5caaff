import { solidIcon } from './drawing/createIcon'

export const CircleStatusIcon = solidIcon('M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', { size: 10 })
