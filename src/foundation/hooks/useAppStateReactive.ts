import { type DependencyList, useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { createAwayTimer } from './createAwayTimer'

/** Calls back on each return to the foreground with the milliseconds since the app was left. */
export function useAppStateReactive(
  callback: (awayMilliseconds: number) => void,
  dependencies: DependencyList = [],
) {
  const [timeAway] = useState(() => createAwayTimer())
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const away = timeAway(state)
      if (away !== undefined) callback(away)
    })
    return () => subscription.remove()
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
  }, dependencies)
}
