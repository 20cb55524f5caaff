import type { ScreenOptions } from '@/design-system/headers/screenOptions'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { device } from '@/platform/device'
import type { TabRouteName } from '@/shell/tabs/tabBarConfig'
import { getActiveRouteName, getRootState, push } from './navigationService'

type Address = {
  /** The path of app links that open the route. */
  path?: string
  /** Where a browser finds it when no link names it. A route above the tabs is found by its name without this. */
  address?: string
}

export type ScreenRoute = Address & {
  header: ScreenOptions | ((params: Record<string, any>) => ScreenOptions)
  /** The tab whose stack it belongs to; the first route of a tab is the tab's home page. Without one it opens above the tabs. */
  tab?: TabRouteName
  /** Query parameters of a link that are numbers. */
  numbers?: string[]
  /** Shows a record that only its caller has, so no address leads here: a reload returns to the page below. */
  needsCaller?: true
}

/** A page or screen of the navigator that another route draws, which also gives it its header. */
export type InnerRoute = Address & { within: string }

export type RouteDefinition = ScreenRoute | InnerRoute

/** The routes that an area brings. Each name in `RouteParams` needs one: the app does not compile without. */
export const defineRoutes = <Name extends string>(routes: Record<Name, RouteDefinition>) => routes

// What headers have in common, to be spread into them.
export const bare: ScreenOptions = { headerShown: false }
export const plain: ScreenOptions = { shownHeaderRight: false }
export const lined: ScreenOptions = { ...plain, hasBorderBottom: true }
/** The header moves with its screen. */
export const moving: ScreenOptions = { headerMode: 'screen' }
export const movingOnAndroid: ScreenOptions = { headerMode: device.platform === 'ios' ? 'float' : 'screen' }
export const modal: ScreenOptions = { presentation: 'modal' }
/** The home page of a tab. */
export const tabHome: ScreenOptions = { headerTitleAlign: 'left' }

/** Opens the search for what the page in front shows, where it has a type of its own. */
export const searchFor = (type: GlobalSearchKey, byPage: Record<string, GlobalSearchKey> = {}) => ({
  onSearchIcon: () =>
    push('globalSearch', { type: byPage[getActiveRouteName(getRootState()) ?? ''] ?? type }),
})
