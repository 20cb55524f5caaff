import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'

/** Loads what a screen shows each time it comes to the front, and when the connection is back. */
export function useWhenInFront(load: () => void) {
  const { networkStore } = useStores()
  const isFocused = useIsFocused()
  useFocusEffect(load)
  useReaction(
    () => networkStore.isConnected,
    (isConnected) => {
      if (isConnected && isFocused) load()
    },
    undefined,
    [load, isFocused],
  )
}
