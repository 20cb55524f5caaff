import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { runAfterInteractions } from '@/platform/interactions'

/**
 * Returns a function for effects that apply route params: it removes the params, so that they are applied
 * only once. The removal waits for running interactions, because a change gets lost while the navigator is
 * still mounting. The function returns another one that cancels the removal.
 */
export function useClearParams() {
  const navigation = useNavigation()
  return useCallback(
    (spent: Record<string, undefined | false>) =>
      runAfterInteractions(() => navigation.setParams(spent as never)).cancel,
    [navigation],
  )
}
