import type { LinkingOptions } from '@react-navigation/native'
import type { RouteDefinition } from '@/foundation/navigation/defineRoutes'
import { DEFAULT_TAB_ITEMS, type TabRouteName } from '@/shell/tabs/tabBarConfig'
import { routesAboveTabs, routesOfTab, routesWithin } from './routes'

type PathConfig = NonNullable<LinkingOptions<Record<string, any>>['config']>
type Routes = Record<string, RouteDefinition>
type Screens = Record<string, object>

/** "shareEmail" is found at /share-email, "authenticatorOTP" at /authenticator-otp. */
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

/** A link into a stack leaves the stack's first screen below what it opens. */
const stack = (routes: Routes, everywhere: boolean) => ({
  initialRouteName: Object.keys(routes)[0],
  screens: pages(routes, everywhere),
})

const aboveTabs = (everywhere: boolean): Screens =>
  Object.fromEntries(
    Object.entries(routesAboveTabs).flatMap(([name, { path, address, numbers, needsCaller }]) => {
      const found = path ?? (everywhere && !needsCaller ? (address ?? addressOf(name)) : undefined)
      if (found === undefined) return []
      const parse = numbers && Object.fromEntries(numbers.map((each) => [each, Number]))
      const inner = routesWithin(name)
      return [[name, { ...pathOf(found), ...(parse && { parse }), ...(inner && stack(inner, everywhere)) }]]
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

/** The paths that links may name. */
export const linkPaths = createPathConfig(false)

/** The same, and an address for every other screen that can be opened by one: a browser needs them to reload. */
export const browserPaths = createPathConfig(true)
