import type { ScreenOptions } from '@/design-system/headers/screenOptions'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { device } from '@/platform/device'
import type { TabRouteName } from '@/shell/tabs/tabBarConfig'
import { getActiveRouteName, getRootState, push } from './navigationService'

type Address = {
  /** The path of app links that open the route. */
  path?: string
  /** The path in the browser for a route without `path`. Above the tabs it defaults to the route's name. */
  address?: string
}

export type ScreenRoute = Address & {
  header: ScreenOptions | ((params: Record<string, any>) => ScreenOptions)
  /**
   * The tab whose stack contains the route. The first route of a tab is its home page. Routes without `tab`
   * open above the tabs.
   */
  tab?: TabRouteName
  /** Query parameters of a link that are numbers. */
  numbers?: string[]
  /** The screen needs data that only its caller has, so it has no URL: a reload shows the screen below. */
  needsCaller?: true
}

/** A screen inside the navigator that the route `within` renders. That route also provides its header. */
export type InnerRoute = Address & { within: string }

export type RouteDefinition = ScreenRoute | InnerRoute

/** The routes of a feature area. The app compiles only if every name in `RouteParams` has a route. */
export const defineRoutes = <Name extends string>(routes: Record<Name, RouteDefinition>) => routes

// Common header options, to be spread into `header`.
export const bare: ScreenOptions = { headerShown: false }
export const plain: ScreenOptions = { shownHeaderRight: false }
export const lined: ScreenOptions = { ...plain, hasBorderBottom: true }
/** The header moves together with its screen during a transition. */
export const moving: ScreenOptions = { headerMode: 'screen' }
export const movingOnAndroid: ScreenOptions = { headerMode: device.platform === 'ios' ? 'float' : 'screen' }
export const modal: ScreenOptions = { presentation: 'modal' }
/** The home page of a tab. */
export const tabHome: ScreenOptions = { headerTitleAlign: 'left' }

/** Opens the search with the type that `byPage` has for the focused page, or else with `type`. */
export const searchFor = (type: GlobalSearchKey, byPage: Record<string, GlobalSearchKey> = {}) => ({
  onSearchIcon: () =>
    push('globalSearch', { type: byPage[getActiveRouteName(getRootState()) ?? ''] ?? type }),
})
