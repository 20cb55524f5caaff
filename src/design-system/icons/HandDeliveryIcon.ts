/*
 * Taped box held above an open hand that reaches from the left.
 */
import { lineIcon } from './drawing/createIcon'

export const HandDeliveryIcon = lineIcon(
  'M8 3h8v6H8zM12 3v2.5M3 13v7M3 18.5h2l5 2a4 4 0 0 0 3.2-.1l7-3.6a1.7 1.7 0 0 0-1.6-3L14 15.5M3 14h3.5a4 4 0 0 1 2.3.7l.7.5H13a1.6 1.6 0 0 1 0 3.2H9.5',
)
