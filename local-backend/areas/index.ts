import type { Routes } from '../backend'
import { artifactsRoutes } from './artifacts/routes'
import { assistantRoutes } from './assistant/routes'
import { composerRoutes } from './composer/routes'
import { contactsSupportRoutes } from './contacts-support/routes'
import { eventsRoutes } from './events/routes'
import { groupsRoutes } from './groups/routes'
import { homeRoutes } from './home/routes'
import { postDetailRoutes } from './post-detail/routes'
import { searchRoutes } from './search/routes'
import { workRoutes } from './work/routes'

/** One folder for each area: its routes, and the data beside them. */
export const areas: Routes[] = [
  composerRoutes,
  groupsRoutes,
  eventsRoutes,
  homeRoutes,
  postDetailRoutes,
  workRoutes,
  assistantRoutes,
  artifactsRoutes,
  contactsSupportRoutes,
  searchRoutes,
]
