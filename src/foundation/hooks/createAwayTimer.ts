import type { AppStateStatus } from 'react-native'

/** Takes the app's states one after another and gives the time away, in milliseconds, on each return. */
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
