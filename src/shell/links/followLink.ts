import { getStateFromPath } from '@react-navigation/native'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { actionOfLink } from '@/shell/navigation/actionOfLink'
import { linkPaths } from '@/shell/navigation/pathConfig'

/** Opens an app link like the navigation container does with links from a phone's operating system. */
export function followLink(link: string) {
  if (!navigationRef.isReady()) return
  const { pathname, search } = new URL(link)
  const state = getStateFromPath(pathname + search, linkPaths)
  const action = state && actionOfLink(state, linkPaths)
  if (action) navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key })
}
