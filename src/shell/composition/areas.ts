import { artifactsArea, artifactsRoutes } from '@/features/artifacts/area'
import { assistantArea, assistantRoutes } from '@/features/assistant/area'
import { contactsSupportArea, contactsSupportRoutes } from '@/features/contacts-support/area'
import { expenseArea, expenseRoutes } from '@/features/expense/area'
import { feedArea, feedRoutes } from '@/features/feed/area'
import { groupsEventsArea, groupsEventsRoutes } from '@/features/groups-events/area'
import { homeNotificationsArea, homeNotificationsRoutes } from '@/features/home-notifications/area'
import { profilesArea, profilesRoutes } from '@/features/profiles/area'
import { projectsArea, projectsRoutes } from '@/features/projects/area'
import { requestFormsArea, requestFormsRoutes } from '@/features/request-forms/area'
import { searchArea, searchRoutes } from '@/features/search/area'
import { staffCardArea, staffCardRoutes } from '@/features/staff-card/area'
import { wikiArea, wikiRoutes } from '@/features/wiki/area'
import { workArea, workRoutes } from '@/features/work/area'
import { workingToolsArea, workingToolsRoutes } from '@/features/working-tools/area'
import type { RouteDefinition } from '@/foundation/navigation/defineRoutes'
import type { RouteName } from '@/foundation/navigation/routeParams'
import { overlaysArea, overlaysRoutes } from '@/overlays/area'
import { provideSheets } from '@/overlays/hosts/sheetRegistry'
import { shellArea, shellRoutes } from '@/shell/area'
import { provideScreens } from '@/shell/navigation/screenTable'

/** All areas of the app. Each defines its screens, sheets and routes in its own folder. */
const areas = [
  overlaysArea,
  shellArea,
  feedArea,
  profilesArea,
  groupsEventsArea,
  homeNotificationsArea,
  workArea,
  artifactsArea,
  assistantArea,
  projectsArea,
  wikiArea,
  contactsSupportArea,
  searchArea,
  requestFormsArea,
  expenseArea,
  workingToolsArea,
  staffCardArea,
]

type Area = (typeof areas)[number]
type NamesIn<Table> = Table extends unknown ? keyof Table : never

const members = <Key extends keyof Area>(key: Key): Record<NamesIn<Area[Key]>, any> =>
  Object.assign({}, ...areas.map((area) => area[key]))

// Compiles only if every screen and sheet whose params or props are declared also has its code in an area.
provideScreens(members('screens'))
provideSheets(members('sheets'))

/** All routes of the app. Compiles only if every route whose params are declared is defined in an area. */
export const routes: Record<RouteName, RouteDefinition> = {
  ...overlaysRoutes,
  ...shellRoutes,
  ...feedRoutes,
  ...profilesRoutes,
  ...groupsEventsRoutes,
  ...homeNotificationsRoutes,
  ...workRoutes,
  ...assistantRoutes,
  ...artifactsRoutes,
  ...projectsRoutes,
  ...wikiRoutes,
  ...contactsSupportRoutes,
  ...searchRoutes,
  ...requestFormsRoutes,
  ...expenseRoutes,
  ...workingToolsRoutes,
  ...staffCardRoutes,
}
