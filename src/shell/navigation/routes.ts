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

/** Every page of a tab by its name, and the tab. Home is where the tabs begin: nothing leads to it above them. */
const tabOfPage = Object.fromEntries(
  Object.entries(tabs).flatMap(([tab, pages]) =>
    tab === 'home' ? [] : Object.keys(pages).map((page) => [page, tab]),
  ),
)

export const tabOf = (page: string): string | undefined => tabOfPage[page]

/** The pages of the tabs once more, as they open above the tabs: with a way back. */
export const tabPagesAboveTabs: Table<ScreenRoute> = Object.fromEntries(
  Object.entries(tabOfPage).map(([page, tab]) => {
    const route = tabs[tab][page]
    return [page, { ...route, header: { ...route.header, headerTitleAlign: 'center' } }]
  }),
)

/** What another route's own navigator holds. */
export const routesWithin = (parent: string): Table<InnerRoute> | undefined => parents[parent]
