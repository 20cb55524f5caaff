import { lineIcon } from './drawing/createIcon'

export const WoodenCratingIcon = lineIcon(
  'M4.5 4h15a1.5 1.5 0 0 1 1.5 1.5v13a1.5 1.5 0 0 1 -1.5 1.5h-15a1.5 1.5 0 0 1 -1.5 -1.5v-13a1.5 1.5 0 0 1 1.5 -1.5ZM3 8.5h18M3 15.5h18M6 15.5l12-7M6.5 6.25h.01M17.5 6.25h.01M6.5 17.75h.01M17.5 17.75h.01',
)
