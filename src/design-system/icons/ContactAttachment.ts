/*
 * Orange head and shoulders inside a squarish outline with heavily rounded corners.
 */
import { lineIcon } from './drawing/createIcon'

export const ContactAttachment = lineIcon(
  'M12 13a3 3 0 1 0 0-6a3 3 0 0 0 0 6M12 3c7.2 0 9 1.8 9 9s-1.8 9-9 9s-9-1.8-9-9s1.8-9 9-9M6 20.05V20a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v.05',
  { ink: '#FA541C', size: 24 },
)
