import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native'
import { navigationRef } from './navigationService'
import type { RouteName } from './routeParams'

type State = NavigationState | PartialState<NavigationState>
type Place = { state: State; index: number }

/** The navigators that contain a page, with the index of the page in each. The outermost comes first. */
function placesOf(key: string, state?: State): Place[] {
  for (const [index, route] of state?.routes.entries() ?? []) {
    const inside = placesOf(key, route.state)
    if (state && (route.key === key || inside.length)) return [{ state, index }, ...inside]
  }
  return []
}

/** Controls one page by its route key, even while other pages cover it. */
export function pageOf(key?: string) {
  const places = () => (key && navigationRef.isReady() ? placesOf(key, navigationRef.getRootState()) : [])
  // The first page of a nested stack closes only together with the page that contains the stack.
  const inStack = () => places().findLast(({ state, index }) => state.type === 'stack' && index > 0)
  return {
    isOpen: () => places().length > 0,
    isInFront: () => {
      const all = places()
      return all.length > 0 && all.every(({ state, index }) => index === (state.index ?? 0))
    },
    /** Closes only this page. Pages above it stay open. */
    close() {
      const place = inStack()
      if (!place) return
      const { state, index } = place
      navigationRef.dispatch({ ...StackActions.pop(), target: state.key, source: state.routes[index].key })
    },
    /** Closes the pages above this one, but only if all of them have one of these names. */
    uncover(names: readonly RouteName[]) {
      const place = inStack()
      const above = place?.state.routes.slice(place.index + 1) ?? []
      if (!above.length || !above.every(({ name }) => names.includes(name as RouteName))) return
      navigationRef.dispatch({ ...StackActions.pop(above.length), target: place?.state.key })
    },
  }
}

/** The focused page, for work that closes it later, when other pages may be above it. */
export const pageInFront = () =>
  pageOf(navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)
