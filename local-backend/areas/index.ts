import type { Routes } from '../backend'
import { artifactsRoutes } from './artifacts/routes'
import { assistantRoutes } from './assistant/routes'
import { contactsSupportRoutes } from './contacts-support/routes'
import { expenseRoutes } from './expense/routes'
import { feedRoutes } from './feed/routes'
import { groupsEventsRoutes } from './groups-events/routes'
import { homeNotificationsRoutes } from './home-notifications/routes'
import { profilesRoutes } from './profiles/routes'
import { projectsRoutes } from './projects/routes'
import { requestFormsRoutes } from './request-forms/routes'
import { searchRoutes } from './search/routes'
import { staffCardRoutes } from './staff-card/routes'
import { wikiRoutes } from './wiki/routes'
import { workRoutes } from './work/routes'
import { workingToolsRoutes } from './working-tools/routes'

/** The routes of all areas. Each area has its own folder, named after the app's feature. */
export const areas: Routes[] = [
  profilesRoutes,
  feedRoutes,
  groupsEventsRoutes,
  homeNotificationsRoutes,
  workRoutes,
  assistantRoutes,
  artifactsRoutes,
  projectsRoutes,
  contactsSupportRoutes,
  searchRoutes,
  wikiRoutes,
  requestFormsRoutes,
  expenseRoutes,
  workingToolsRoutes,
  staffCardRoutes,
]
