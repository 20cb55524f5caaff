/*
 * Picture with a landscape, its outline open around a cross at lower right.
 */
import { lineIcon } from './drawing/createIcon'

export const RemoveAvatarIcon = lineIcon(
  'M15 8h.01M13 21H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v7M3 16l5-5c.928-.893 2.072-.893 3 0l3 3m0 0l1-1c.928-.893 2.072-.893 3 0m4 9l-5-5m0 5l5-5',
)
