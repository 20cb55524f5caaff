import { getActionFromState, getStateFromPath, StackActions } from '@react-navigation/native'
import isEqual from 'react-fast-compare'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { linkPaths } from '@/shell/navigation/pathConfig'

function actionOf(link: string) {
  if (!navigationRef.isReady()) return undefined
  const { pathname, search } = new URL(link)
  const state = getStateFromPath(pathname + search, linkPaths)
  return state && getActionFromState(state, linkPaths)
}

/** Opens an app link, as the navigation container does for links that the phone's system hands over. */
export function followLink(link: string) {
  const action = actionOf(link)
  if (action) navigationRef.dispatch(action)
}

/**
 * From one document or post to another: the page in front would only change what it shows, and the way back to the
 * first one would be lost. False when the link leads elsewhere.
 */
export function followOnTop(link: string) {
  const action = actionOf(link)
  const front = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined
  if (action?.type !== 'NAVIGATE' || !front || action.payload.name !== front.name) return false
  const { name, params } = action.payload
  if (isEqual(params, front.params)) return false
  navigationRef.dispatch(StackActions.push(name, params))
  return true
}
