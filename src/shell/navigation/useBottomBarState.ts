import { useEffect } from 'react'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'

/** Updates the store from which overlays read the height of the tab bar. */
export function useBottomBarState() {
  const { authStore, bottomNavStore } = useStores()
  useEventEmitter('bottomNavHeightChange', ({ height }) => bottomNavStore.changeBottomHeight(height))

  useEffect(() => {
    if (authStore.appState === 'in-app') bottomNavStore.changeScreenType('bottom-tab')
    return navigationRef.addListener('state', ({ data: { state } }) => {
      const route = state?.routes[state.index ?? 0]
      bottomNavStore.changeScreenType(route?.name === 'bottomTab' ? 'bottom-tab' : 'other')
    })
  }, [authStore, bottomNavStore])
}
