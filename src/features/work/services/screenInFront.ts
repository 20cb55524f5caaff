import type { Route } from '@react-navigation/native'
import { navigationRef } from '@/foundation/navigation/navigationService'

/** One visit of a screen. Another record that is opened in the same place is another visit. */
export const visitOf = ({ key, params }: Pick<Route<string>, 'key' | 'params'>) =>
  `${key} ${(params as { id?: string | number } | undefined)?.id ?? ''}`

/** An answer that comes late compares it with what it was before. */
export function screenInFront() {
  const route = navigationRef.getCurrentRoute()
  return route && visitOf(route)
}
