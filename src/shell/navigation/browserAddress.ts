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
 * The page that a reload opens: the page in front, or the one below it if the page in front needs data from
 * its caller. A tab's page that is open above the tabs has the same URL as inside its tab.
 */
function pageToOpen({ routes, index = routes.length - 1 }: State, screens: Screens): State {
  const below = routes.slice(0, index + 1)
  const page = below.findLast(({ name }) => name in screens || tabOf(name)) ?? below[index]
  const tab = tabOf(page.name)
  const within = (name: string, route: object) => ({ name, state: { routes: [route] } })
  return { routes: [tab ? within('bottomTab', within(tab, page)) : page] } as State
}

/**
 * Reduces the state to what a URL can contain: the focused screens that have a URL, with their short params.
 */
function addressable(state: State, screens: Screens): State {
  const route = focusedOf(state)
  const inner = screens[route.name]?.screens ?? {}
  const { state: innerState, params = {}, ...rest } = route
  const isKnown = innerState && focusedOf(innerState).name in inner
  const shortParams = Object.fromEntries(Object.entries(params).filter(([, value]) => isShort(value)))
  const isWaiting = 'screen' in params // the params are for an inner navigator
  const told = isKnown
    ? { ...rest, state: addressable(innerState, inner) }
    : { ...rest, params: isWaiting ? (innerState ? undefined : params) : shortParams }
  return { routes: [told] } as State
}

/**
 * Whether the navigators inside the focused screen have mounted, too. Before that, the state does not contain
 * the whole URL.
 */
function isComplete(state: State, screens: Screens): boolean {
  const { name, state: innerState, params = {} } = focusedOf(state)
  const inner = screens[name]?.screens
  return !inner || (innerState ? isComplete(innerState, inner) : 'screen' in params)
}

/**
 * Keeps the browser's URL, back button and reload in sync with the screens. Until the user has signed in, the
 * URL stays that of the requested screen. After a sign-out it is "/".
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
      // This function is not called for a screen that was opened by its URL, so `asked` can still have that
      // URL when the user signs out.
      if (name === 'login' && wasSignedIn) asked = '/'
      if (name === 'splash' || name === 'login') return asked
      if (isOpening && !isComplete(state, screens)) return asked
      isOpening = false
      asked = '/'
      return getPathFromState(addressable(pageToOpen(state, screens), screens), config)
    },
  }
}
