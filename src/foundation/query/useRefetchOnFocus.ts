import { useFocusEffect } from '@react-navigation/native'
import type { Query } from '@tanstack/react-query'
import { useCallback } from 'react'
import { AppState } from 'react-native'
import { FRESH_MS, queryClient } from './queryClient'

/** `isStale` alone relies on timers, which stop while the app is in the background. */
const isOld = (query: Query) => query.isStale() || query.isStaleByTime(FRESH_MS)

/**
 * Refetches the stale queries below this key whenever the screen gets focus, and when the app returns to the
 * foreground with this screen. The list of a tab stays mounted while another tab is open, so React Query does
 * not refetch it on return.
 */
export function useRefetchOnFocus(key: readonly unknown[]) {
  const text = JSON.stringify(key)
  const renew = useCallback(() => {
    const queryKey = JSON.parse(text)
    const refetch = () =>
      void queryClient.refetchQueries(
        { queryKey, type: 'active', predicate: isOld },
        { cancelRefetch: false },
      )
    refetch()
    const returns = AppState.addEventListener('change', (state) => state === 'active' && refetch())
    return () => returns.remove()
  }, [text])
  useFocusEffect(renew)
}
