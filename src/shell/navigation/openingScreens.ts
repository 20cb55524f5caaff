import type { NavigationState, PartialState } from '@react-navigation/native'
import { device } from '@/platform/device'
import { openingAddress } from '@/shell/links/openingAddress'
import { browserPaths } from './pathConfig'
import { stateOfAddress } from './stateOfAddress'

type State = NavigationState | PartialState<NavigationState>

const FIRST_TAB = ['homeMainScreen']

const focusedNames = (state: State | undefined): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  return route ? [route.name, ...focusedNames(route.state)] : []
}

/**
 * The names of the first screens, from the outermost navigator to the innermost, as far as the URL determines
 * them.
 */
export function openingScreens(): string[] {
  if (device.os !== 'web') return FIRST_TAB
  const { href, pathname, search } = window.location
  const state = stateOfAddress(openingAddress(href) ?? pathname + search, browserPaths)
  return state ? focusedNames(state) : FIRST_TAB
}
