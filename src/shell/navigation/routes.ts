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

/** `login` is the only route before the sign-in, `bottomTab` the first one after it. */
export const { login, bottomTab, ...routesAboveTabs } = aboveTabs

/** The routes in the stack of a tab, with its home page first. */
export const routesOfTab = (tab: TabRouteName) => tabs[tab]

/** Maps each page of a tab to the tab. Without the pages of the home tab, which never open above the tabs. */
const tabOfPage = Object.fromEntries(
  Object.entries(tabs).flatMap(([tab, pages]) =>
    tab === 'home' ? [] : Object.keys(pages).map((page) => [page, tab]),
  ),
)

export const tabOf = (page: string): string | undefined => tabOfPage[page]

/** The pages of the tabs as additional routes above the tabs, where they have a back button. */
export const tabPagesAboveTabs: Table<ScreenRoute> = Object.fromEntries(
  Object.entries(tabOfPage).map(([page, tab]) => {
    const route = tabs[tab][page]
    return [page, { ...route, header: { ...route.header, headerTitleAlign: 'center' } }]
  }),
)

/** The routes of the navigator inside the route `parent`. */
export const routesWithin = (parent: string): Table<InnerRoute> | undefined => parents[parent]
