import {
  getPathFromState,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { when } from 'mobx'
import { currentRootStore } from '@/foundation/state/useStores'
import { actionOfLink } from './actionOfLink'
import { browserPaths } from './pathConfig'
import { tabOf } from './routes'
import { stateOfAddress } from './stateOfAddress'

type State = NavigationState | PartialState<NavigationState>

const isShort = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value)

type Screens = Record<string, { screens?: Screens } | undefined>

const focusedOf = ({ routes, index }: State) => routes[index ?? routes.length - 1]

/**
 * The page that a reload is to open: the one in front, or below it when that one means nothing without who opened it.
 * A page of a tab that lies above the tabs has the address that it has in its tab.
 */
function pageToOpen({ routes, index = routes.length - 1 }: State, screens: Screens): State {
  const below = routes.slice(0, index + 1)
  const page = below.findLast(({ name }) => name in screens || tabOf(name)) ?? below[index]
  const tab = tabOf(page.name)
  const within = (name: string, route: object) => ({ name, state: { routes: [route] } })
  return { routes: [tab ? within('bottomTab', within(tab, page)) : page] } as State
}

/** The focused route as far as an address can tell it: screens with an address and short parameters. */
function addressable(state: State, screens: Screens): State {
  const route = focusedOf(state)
  const inner = screens[route.name]?.screens ?? {}
  const { state: innerState, params = {}, ...rest } = route
  const isKnown = innerState && focusedOf(innerState).name in inner
  const shortParams = Object.fromEntries(Object.entries(params).filter(([, value]) => isShort(value)))
  const isWaiting = 'screen' in params // the inner navigator has yet to take them
  const told = isKnown
    ? { ...rest, state: addressable(innerState, inner) }
    : { ...rest, params: isWaiting ? (innerState ? undefined : params) : shortParams }
  return { routes: [told] } as State
}

/** Whether the navigators inside the focused screen are there, too: only then does the state tell the whole address. */
function isComplete(state: State, screens: Screens): boolean {
  const { name, state: innerState, params = {} } = focusedOf(state)
  const inner = screens[name]?.screens
  return !inner || (innerState ? isComplete(innerState, inner) : 'screen' in params)
}

/**
 * Keeps the browser's address, Back and reload in step with the screens. While a person is not signed in the
 * address stays that of the screen they asked for; after a sign-out nothing is left of it.
 */
export function createBrowserLinking(): LinkingOptions<Record<string, any>> {
  let asked = window.location.pathname + window.location.search
  let wasSignedIn = false
  let isOpening = true
  const screens = browserPaths.screens as Screens
  when(
    () => currentRootStore().authStore.appState === 'in-app',
    () => {
      wasSignedIn = true
    },
  )
  return {
    prefixes: [],
    config: browserPaths,
    getStateFromPath: stateOfAddress,
    getActionFromState: actionOfLink,
    getPathFromState: (state, config) => {
      const { name } = focusedOf(state)
      // A screen that its address has opened keeps that address without asking here.
      if (name === 'login' && wasSignedIn) asked = '/'
      if (name === 'splash' || name === 'login') return asked
      if (isOpening && !isComplete(state, screens)) return asked
      isOpening = false
      asked = '/'
      return getPathFromState(addressable(pageToOpen(state, screens), screens), config)
    },
  }
}
