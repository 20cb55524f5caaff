import { lineIcon } from './drawing/createIcon'

export const AssetReturnIcon = lineIcon(
  'M12 21l-8-4.5v-9L12 3l8 4.5V12m-8 0l8-4.5M12 12v9m0-9L4 7.5M22 18h-7m3-3l-3 3l3 3',
)
