import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { OrvexTrack } from '@/foundation/analytics/OrvexTrack'
import { useMemoryWarning } from '@/foundation/hooks/useMemoryWarning'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { AppSheetModals } from '@/overlays/hosts/AppSheetModals'
import ImageCacheHelper from '@/overlays/media/ImageCacheHelper'
import { createLinking } from './createLinking'
import { RootNavigator } from './RootNavigator'
import { SplashScreen } from './SplashScreen'
import { useBottomBarState } from './useBottomBarState'
import { useConnectivity } from './useConnectivity'
import { usePreloadResources } from './usePreloadResources'

type AppNavigatorProps = {
  initialNavigationState?: NavigationState
  onNavigationStateChange: (state: NavigationState | undefined) => void
}

const documentTitle = { formatter: () => 'zuRidor' }

export function AppNavigator({ initialNavigationState, onNavigationStateChange }: AppNavigatorProps) {
  const { authStore } = useStores()
  const [linking] = useState(createLinking)
  const trackedRoute = useRef<string>(undefined)

  useConnectivity()
  useBottomBarState()
  usePreloadResources()
  useMemoryWarning(() => ImageCacheHelper.instance.clearCache())

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      documentTitle={documentTitle}
      initialState={initialNavigationState}
      fallback={<SplashScreen />}
      onReady={() => {
        trackedRoute.current = navigationRef.getCurrentRoute()?.name
        authStore.middleWareHandler()
        authStore.onNavigationReady()
      }}
      onStateChange={(state) => {
        onNavigationStateChange(state)
        const name = navigationRef.getCurrentRoute()?.name
        if (!name || name === trackedRoute.current) return
        trackedRoute.current = name
        OrvexTrack.logScreenView(name)
      }}
    >
      <RootNavigator />
      <AppSheetModals />
    </NavigationContainer>
  )
}
