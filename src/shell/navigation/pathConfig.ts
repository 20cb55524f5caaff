import type { LinkingOptions } from '@react-navigation/native'
import { appRoutes, type RouteDefinition } from './routes'
import { type InnerRoute, tabRoutes } from './tabRoutes'

type PathConfig = NonNullable<LinkingOptions<Record<string, any>>['config']>
type Screens = Record<string, any>

const mapValues = <From, To>(table: Record<string, From>, change: (value: From, name: string) => To) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, change(value, name)]))

const pathOf = (path: string | undefined) => (path === undefined ? {} : { path, exact: path !== '' })

const innerScreens = (table: Record<string, InnerRoute>, everywhere: boolean): Screens =>
  mapValues(table, ({ path, address, screens, initialRouteName }) => ({
    ...pathOf(path ?? (everywhere ? address : undefined)),
    ...(initialRouteName && { initialRouteName }),
    ...(screens && { screens: innerScreens(screens, everywhere) }),
  }))

/** "shareEmail" is found at /share-email, "authenticatorOTP" at /authenticator-otp. */
const addressOf = (name: string) => name.replace(/[A-Z]+/g, (letters) => `-${letters.toLowerCase()}`)

const rootScreens = (table: Record<string, RouteDefinition>, everywhere: boolean): Screens =>
  Object.fromEntries(
    Object.entries(table).flatMap(([name, { path, numbers, needsCaller, screens }]) => {
      const address = path ?? (everywhere && !needsCaller ? addressOf(name) : undefined)
      if (address === undefined) return []
      const parse = numbers && Object.fromEntries(numbers.map((each) => [each, Number]))
      const nested = everywhere &&
        screens && {
          initialRouteName: Object.keys(screens)[0],
          screens: innerScreens(screens, everywhere),
        }
      return [[name, { ...pathOf(address), ...(parse && { parse }), ...nested }]]
    }),
  )

function createPathConfig(everywhere: boolean): PathConfig {
  const { bottomTab: _, ...above } = appRoutes
  return {
    initialRouteName: 'bottomTab',
    screens: {
      bottomTab: { initialRouteName: 'home', screens: innerScreens(tabRoutes, everywhere) },
      ...rootScreens(above, everywhere),
    },
  } as PathConfig
}

/** The paths that links may name. */
export const linkPaths = createPathConfig(false)

/** The same, and an address for every other screen that can be opened by one: a browser needs them to reload. */
export const browserPaths = createPathConfig(true)
