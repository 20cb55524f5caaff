/*
 * Picture with a landscape, its outline open around an upward arrow at lower right.
 */
import { lineIcon } from './drawing/createIcon'

export const UploadAvatarIcon = lineIcon(
  'M15 8h.01M12.5 21H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v6.5M3 16l5-5c.928-.893 2.072-.893 3 0l3.5 3.5M14 14l1-1c.679-.653 1.473-.829 2.214-.526M19 22v-6m3 3l-3-3l-3 3',
)
