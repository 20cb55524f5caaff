import { NotificationIcon } from '../NotificationIcon'
import { SearchIcon } from '../SearchIcon'
import type { IconComponent } from './types'

/** Icons that render by name at once, because every header shows them. All others are loaded on first use. */
export const namedIcons: Record<string, IconComponent> = { NotificationIcon, SearchIcon }

export const loadNamedIcons = () =>
  import('./allIcons').then(({ allIcons }) => Object.assign(namedIcons, allIcons))
