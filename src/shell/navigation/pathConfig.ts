import type { LinkingOptions } from '@react-navigation/native'
import type { RouteDefinition } from '@/foundation/navigation/defineRoutes'
import { DEFAULT_TAB_ITEMS, type TabRouteName } from '@/shell/tabs/tabBarConfig'
import { routesAboveTabs, routesOfTab, routesWithin } from './routes'

type PathConfig = NonNullable<LinkingOptions<Record<string, any>>['config']>
type Routes = Record<string, RouteDefinition>
type Screens = Record<string, object>

/**
 * Converts a route name to a URL path: "shareEmail" to "share-email", "authenticatorOTP" to
 * "authenticator-otp".
 */
const addressOf = (name: string) => name.replace(/[A-Z]+/g, (letters) => `-${letters.toLowerCase()}`)

const pathOf = (path: string | undefined) => (path === undefined ? {} : { path, exact: path !== '' })

const pages = (routes: Routes, everywhere: boolean): Screens =>
  Object.fromEntries(
    Object.entries(routes).map(([name, { path, address }]) => {
      const inner = routesWithin(name)
      return [
        name,
        {
          ...pathOf(path ?? (everywhere ? address : undefined)),
          ...(inner && { screens: pages(inner, everywhere) }),
        },
      ]
    }),
  )

/** A link to a screen of a stack also opens the stack's first screen below it. */
const stack = (routes: Routes, everywhere: boolean) => ({
  initialRouteName: Object.keys(routes)[0],
  screens: pages(routes, everywhere),
})

/** Links may come from anybody. They open a task, but not the form that decides on it. */
const withoutAction = { triggerAction: () => undefined }

const aboveTabs = (everywhere: boolean): Screens =>
  Object.fromEntries(
    Object.entries(routesAboveTabs).flatMap(([name, { path, address, numbers = [], needsCaller }]) => {
      const found = path ?? (everywhere && !needsCaller ? (address ?? addressOf(name)) : undefined)
      if (found === undefined) return []
      const parse = { ...Object.fromEntries(numbers.map((each) => [each, Number])), ...withoutAction }
      const inner = routesWithin(name)
      return [[name, { ...pathOf(found), parse, ...(inner && stack(inner, everywhere)) }]]
    }),
  )

const tabs = Object.keys(DEFAULT_TAB_ITEMS) as TabRouteName[]

const createPathConfig = (everywhere: boolean) =>
  ({
    initialRouteName: 'bottomTab',
    screens: {
      bottomTab: {
        initialRouteName: 'home',
        screens: Object.fromEntries(tabs.map((tab) => [tab, stack(routesOfTab(tab), everywhere)])),
      },
      ...aboveTabs(everywhere),
    },
  }) as PathConfig

/** The paths that app links can open. */
export const linkPaths = createPathConfig(false)

/**
 * `linkPaths` and a URL for every other screen that works without its caller, so that a browser can reload
 * it.
 */
export const browserPaths = createPathConfig(true)
