import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { runAfterInteractions } from '@/platform/interactions'

/**
 * For effects that follow a wish among the route's parameters: it counts once and is then taken away. That waits a
 * moment, since what a screen changes while its navigator is still being made is lost. Gives what stops it.
 */
export function useSpentParams() {
  const navigation = useNavigation()
  return useCallback(
    (spent: Record<string, undefined | false>) =>
      runAfterInteractions(() => navigation.setParams(spent as never)).cancel,
    [navigation],
  )
}
