import { CommonActions, getActionFromState, StackActions } from '@react-navigation/native'
import { isSamePage, navigationRef } from '@/foundation/navigation/navigationService'
import { tabOf } from './routes'

type Page = { name: string; params?: object; isHome?: boolean }

/** The page inside a tab that parameters for the tabs lead to. */
function pageOfTab(tabs: any): Page | undefined {
  const { screen, params, initial } = tabs?.params ?? {}
  return tabOf(screen) ? { name: screen, params, isHome: initial } : undefined
}

/**
 * How a link opens its page. By itself the library goes back to the tabs for a page of a tab, and closes everything
 * above them; and it shows another record in the place of the one in front. Both would lose the way back.
 */
export const actionOfLink: typeof getActionFromState = (state, config) => {
  const action = getActionFromState(state, config)
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (action?.type !== 'NAVIGATE' || !root) return action
  const { routes, index } = root
  const front = routes[index]
  const pageAbove =
    index > 0 && action.payload.name === 'bottomTab' ? pageOfTab(action.payload.params) : undefined
  const { name, params = {}, isHome }: Page = pageAbove ?? action.payload
  const isAnother = name === front.name && !isHome && !isSamePage(front, params)
  if (isAnother) return StackActions.push(name, params) as any
  return pageAbove ? CommonActions.navigate(name, params) : action
}
