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

type Params = Record<string, unknown>

/** The route parameters that identify the record of a page. The first one that is set counts. */
const RECORD_PARAMS = ['id', 'domain', 'userId', 'feedId', 'eventId', 'contactId', 'groupId', 'url']

const recordOf = (params: object) => {
  const name = RECORD_PARAMS.find((each) => (params as Params)[each] != null)
  return name && String((params as Params)[name])
}

/**
 * Whether a route with the same name shows the page that `asked` identifies. Compares only the record's id,
 * or all parameters if there is none. For a route that contains other pages (`screen`) the name is enough.
 */
export function isSamePage({ params = {} }: { params?: object }, asked: object) {
  const record = recordOf(asked)
  if (record !== recordOf(params)) return false
  return Boolean(record) || 'screen' in asked || isEqual(params, asked)
}

/**
 * The action that leads to a page: back to it if it is open below, otherwise to a new page. The stack
 * navigator knows pages only by name, so it would open the same group twice, or show another user in the
 * profile that is in front instead of opening a new one.
 */
function wayTo(name: string, params: Params = {}): NavigationAction | undefined {
  if (name === 'bottomTab') return CommonActions.navigate(name, params, { pop: true })
  const state = navigationRef.getRootState()
  if (!state?.routes.some((route) => route.name === name)) return undefined
  const index = state.routes.findLastIndex((route) => route.name === name && isSamePage(route, params))
  const top = state.routes.length - 1
  if (index === top) return undefined
  if (index < 0) return recordOf(params) ? StackActions.push(name, params) : undefined
  const routes = state.routes.slice(0, index + 1)
  routes[index] = { ...routes[index], params }
  return { ...CommonActions.reset({ ...state, index, routes }), target: state.key }
}

/** Does nothing until the container is ready, like all functions here except `reset`. */
export function navigate<Name extends RouteName>(
  name: Name,
  ...[params, options]: ParamsOf<Name, [options?: { merge?: boolean; pop?: boolean }]>
) {
  if (!navigationRef.isReady()) return
  navigationRef.dispatch((!options && wayTo(name, params)) || CommonActions.navigate(name, params, options))
}

/** The focused route of each nested navigator, the outermost first. */
function routesInFront(state?: State): { key?: string; name: string; params?: object }[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route, ...routesInFront(route.state)] : []
}

/**
 * Returns a function that tells whether the screen that is focused now still is. It also counts as focused
 * while a screen inside it has the focus.
 */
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
let lastPush = -Infinity

/** Ignores a quick second call for the same page, which the second tap of a double tap can cause. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  const action = StackActions.push(name, params)
  const isRepeated =
    performance.now() - lastPush < DOUBLE_TAP_MS &&
    routesInFront(navigationRef.getRootState()).some(
      (route) => route.name === name && isEqual(route.params, params),
    )
  if (isRepeated) return action
  lastPush = performance.now()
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
