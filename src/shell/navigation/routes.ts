import type { InnerRoute, RouteDefinition, ScreenRoute } from '@/foundation/navigation/defineRoutes'
import { routes } from '@/shell/composition/areas'
import type { TabRouteName } from '@/shell/tabs/tabBarConfig'

type Table<Route> = Record<string, Route>

const aboveTabs: Table<ScreenRoute> = {}
const tabs: Table<Table<ScreenRoute>> = {}
const parents: Table<Table<InnerRoute>> = {}

for (const [name, route] of Object.entries<RouteDefinition>(routes)) {
  if ('within' in route) parents[route.within] = { ...parents[route.within], [name]: route }
  else if (route.tab) tabs[route.tab] = { ...tabs[route.tab], [name]: route }
  else aboveTabs[name] = route
}

/** The one route of a person who is not signed in, and the one where the app opens for all others. */
export const { login, bottomTab, ...routesAboveTabs } = aboveTabs

/** The stack of a tab, its home page first. */
export const routesOfTab = (tab: TabRouteName) => tabs[tab]

/** What another route's own navigator holds. */
export const routesWithin = (parent: string): Table<InnerRoute> | undefined => parents[parent]
