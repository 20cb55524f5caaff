import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import isEqual from 'react-fast-compare'

import type { ParamsOf, RouteName } from './routeParams'

type State = NavigationState | PartialState<NavigationState>

/** The app navigator attaches its container here. */
export const navigationRef = createNavigationContainerRef<Record<string, any>>()

function dispatchWhenReady<Action extends NavigationAction>(action: Action): Action {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
  return action
}

/** Like every movement here but `reset`: dropped, not queued, while the container is not ready. */
export function navigate<Name extends RouteName>(
  name: Name,
  ...[params, options]: ParamsOf<Name, [options?: { merge?: boolean; pop?: boolean }]>
) {
  dispatchWhenReady(CommonActions.navigate(name, params, options))
}

/** The routes in front, from the outermost navigator inwards. */
function routesInFront(state?: State): { key?: string; name: string; params?: object }[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route, ...routesInFront(route.state)] : []
}

/** Tells later whether the screen that is in front now still is; what has come up inside it since changes nothing. */
export function screenStaysInFront(): () => boolean {
  const keys = () =>
    navigationRef.isReady() ? routesInFront(navigationRef.getRootState()).map(({ key }) => key) : []
  const before = keys()
  return () => {
    const now = keys()
    return before.every((key) => now.includes(key))
  }
}

const DOUBLE_TAP_MS = 500
let lastPush = 0

/** The second tap of a quick double tap still reaches the screen below and asks for what has just been opened. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  const action = StackActions.push(name, params)
  const isRepeated =
    Date.now() - lastPush < DOUBLE_TAP_MS &&
    routesInFront(navigationRef.getRootState()).some(
      (route) => route.name === name && isEqual(route.params, params),
    )
  if (isRepeated) return action
  lastPush = Date.now()
  return dispatchWhenReady(action)
}
export const pop = (count?: number) => dispatchWhenReady(StackActions.pop(count))
export const popTo = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  dispatchWhenReady(StackActions.popTo(name, params))
export const replace = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  dispatchWhenReady(StackActions.replace(name, params))

export function goBack() {
  if (navigationRef.current?.canGoBack()) navigationRef.current.goBack()
}

export function reset(state: State) {
  navigationRef.current?.reset(state as NavigationState)
}

export function resetRoot(state: State = { index: 0, routes: [] }) {
  if (navigationRef.isReady()) navigationRef.resetRoot(state as NavigationState)
}

export const getRootState = () => navigationRef.getRootState()

/** The name of the focused route at the deepest level. */
export function getActiveRouteName(state?: State): string | undefined {
  const route = state?.routes[state.index ?? 0]
  return route?.state ? getActiveRouteName(route.state) : route?.name
}

export default { navigate, navigationRef, reset }
