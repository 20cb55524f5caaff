import { lineIcon } from './drawing/createIcon'

export const BankIcon = lineIcon('M3 21h18M3 10h18M5 6l7-3l7 3M4 10v11m16-11v11M8 14v3m4-3v3m4-3v3', {
  size: 16,
})
