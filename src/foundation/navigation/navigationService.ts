import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** The app navigator attaches its container here. */
export const navigationRef = createNavigationContainerRef<Record<string, any>>()

function dispatchWhenReady<Action extends NavigationAction>(action: Action): Action {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
  return action
}

/** Like every movement here but `reset`: dropped, not queued, while the container is not ready. */
export function navigate(name: string, params?: object, options?: { merge?: boolean; pop?: boolean }) {
  dispatchWhenReady(CommonActions.navigate(name, params, options))
}

export const push = (name: string, params?: object) => dispatchWhenReady(StackActions.push(name, params))
export const pop = (count?: number) => dispatchWhenReady(StackActions.pop(count))
export const popTo = (name: string, params?: object) => dispatchWhenReady(StackActions.popTo(name, params))
export const replace = (name: string, params?: object) =>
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
