import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native'
import { navigationRef } from './navigationService'
import type { RouteName } from './routeParams'

type State = NavigationState | PartialState<NavigationState>
type Place = { state: State; index: number }

/** Where a page lies, from the outermost navigator inwards. */
function placesOf(key: string, state?: State): Place[] {
  for (const [index, route] of state?.routes.entries() ?? []) {
    const inside = placesOf(key, route.state)
    if (state && (route.key === key || inside.length)) return [{ state, index }, ...inside]
  }
  return []
}

/** A page for as long as it is open, whatever lies over it by now. */
export function pageOf(key?: string) {
  const places = () => (key && navigationRef.isReady() ? placesOf(key, navigationRef.getRootState()) : [])
  // The first page of a stack within a page goes with that page.
  const inStack = () => places().findLast(({ state, index }) => state.type === 'stack' && index > 0)
  return {
    isOpen: () => places().length > 0,
    isInFront: () => {
      const all = places()
      return all.length > 0 && all.every(({ state, index }) => index === (state.index ?? 0))
    },
    /** Takes this very page away. What lies over it stays. */
    close() {
      const place = inStack()
      if (!place) return
      const { state, index } = place
      navigationRef.dispatch({ ...StackActions.pop(), target: state.key, source: state.routes[index].key })
    },
    /** Takes away what lies over the page, if it is nothing but pages of these names. */
    uncover(names: readonly RouteName[]) {
      const place = inStack()
      const above = place?.state.routes.slice(place.index + 1) ?? []
      if (!above.length || !above.every(({ name }) => names.includes(name as RouteName))) return
      navigationRef.dispatch({ ...StackActions.pop(above.length), target: place?.state.key })
    },
  }
}

/** The page in front now, for what will end once others may lie over it. */
export const pageInFront = () =>
  pageOf(navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)
