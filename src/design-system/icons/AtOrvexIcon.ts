import { lineIcon } from './drawing/createIcon'

export const AtOrvexIcon = lineIcon(
  'M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M16 12v1.5a2.5 2.5 0 0 0 5 0V12a9 9 0 1 0-5.5 8.28',
)
