import { NotificationIcon } from '../NotificationIcon'
import { SearchIcon } from '../SearchIcon'
import type { IconComponent } from './types'

/** What every header shows is at hand; the browser fetches the other icons when one is first asked for by name. */
export const namedIcons: Record<string, IconComponent> = { NotificationIcon, SearchIcon }

export const loadNamedIcons = () =>
  import('./allIcons').then(({ allIcons }) => Object.assign(namedIcons, allIcons))
