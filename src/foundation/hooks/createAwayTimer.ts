import type { AppStateStatus } from 'react-native'

/**
 * Returns a function to call with each new app state. When the app becomes active again, it returns how long
 * the app was inactive, in milliseconds.
 */
export function createAwayTimer(now = Date.now) {
  let leftAt: number | undefined
  return (state: AppStateStatus): number | undefined => {
    if (state === 'inactive' || state === 'background') leftAt ??= now()
    if (state !== 'active' || leftAt === undefined) return undefined
    const away = now() - leftAt
    leftAt = undefined
    return away
  }
}
