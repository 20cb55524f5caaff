import type { Route } from '@react-navigation/native'
import { navigationRef } from '@/foundation/navigation/navigationService'

/** Identifies a visit to a screen. The value changes if the same screen shows another record. */
export const visitOf = ({ key, params }: Pick<Route<string>, 'key' | 'params'>) =>
  `${key} ${(params as { id?: string | number } | undefined)?.id ?? ''}`

/**
 * The visit to the current screen. Compare it before and after a request to detect that the user has left the
 * screen.
 */
export function screenInFront() {
  const route = navigationRef.getCurrentRoute()
  return route && visitOf(route)
}
