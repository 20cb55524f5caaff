import { CommonActions, getActionFromState, StackActions } from '@react-navigation/native'
import { isSamePage, navigationRef } from '@/foundation/navigation/navigationService'
import { tabOf } from './routes'

type Page = { name: string; params?: object; isHome?: boolean }

/** The page inside a tab that these params of the tab navigator open. */
function pageOfTab(tabs: any): Page | undefined {
  const { screen, params, initial } = tabs?.params ?? {}
  return tabOf(screen) ? { name: screen, params, isHome: initial } : undefined
}

/**
 * Creates the action that opens a link, so that Back returns to the current page. By default, React
 * Navigation closes all pages above the tabs to open the page of a tab, and shows another record in the
 * current screen instead of a new one.
 */
export const actionOfLink: typeof getActionFromState = (state, config) => {
  const action = getActionFromState(state, config)
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (action?.type !== 'NAVIGATE' || !root) return action
  const { routes, index } = root
  const front = routes[index]
  const tab = action.payload.name === 'bottomTab' ? (action.payload.params as any)?.screen : undefined
  // The company's menu defines which tabs exist. Pages of a missing tab open above the tabs.
  const isMissing = routes[0].state?.routeNames?.includes(tab) === false
  const pageAbove = tab && (index > 0 || isMissing) ? pageOfTab(action.payload.params) : undefined
  const { name, params = {}, isHome }: Page = pageAbove ?? action.payload
  const isAnother = name === front.name && !isHome && !isSamePage(front, params)
  if (isAnother) return StackActions.push(name, params) as any
  return pageAbove ? CommonActions.navigate(name, params) : action
}
