import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { queryClient } from './queryClient'

/**
 * A tab's list stays mounted below the other tabs, while others file and decide. Coming back to it asks again for what
 * is shown under this key, once it is no longer fresh.
 */
export function useRenewInFront(key: readonly unknown[]) {
  const text = JSON.stringify(key)
  const renew = useCallback(() => {
    const queryKey = JSON.parse(text)
    void queryClient.refetchQueries({ queryKey, type: 'active', stale: true }, { cancelRefetch: false })
  }, [text])
  useFocusEffect(renew)
}
