import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { queryClient } from './queryClient'

/**
 * Refetches the stale queries below this key whenever the screen gets focus. The list of a tab stays mounted
 * while another tab is open, so React Query does not refetch it on return.
 */
export function useRefetchOnFocus(key: readonly unknown[]) {
  const text = JSON.stringify(key)
  const renew = useCallback(() => {
    const queryKey = JSON.parse(text)
    void queryClient.refetchQueries({ queryKey, type: 'active', stale: true }, { cancelRefetch: false })
  }, [text])
  useFocusEffect(renew)
}
