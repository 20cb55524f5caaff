import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Platform, View } from 'react-native'
import { OrvexTrack } from '@/foundation/analytics/OrvexTrack'
import { ignoreSecondTap } from '@/foundation/hooks/useCover'
import { useMemoryWarning } from '@/foundation/hooks/useMemoryWarning'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { pageInFront } from '@/foundation/navigation/pageOf'
import { useStores } from '@/foundation/state/useStores'
import { AppSheetModals } from '@/overlays/hosts/AppSheetModals'
import { areScreensBelow } from '@/overlays/hosts/screensBelow'
import ImageCacheHelper from '@/overlays/media/ImageCacheHelper'
import { clearVideoPosters } from '@/overlays/media/videoPosterQueue'
import { RootNavigator } from './RootNavigator'
import { SplashScreen } from './SplashScreen'
import { useBottomBarState } from './useBottomBarState'
import { useConnectivity } from './useConnectivity'
import { useLinking } from './useLinking'
import { usePreloadResources } from './usePreloadResources'

type AppNavigatorProps = {
  initialNavigationState?: NavigationState
  onNavigationStateChange: (state: NavigationState | undefined) => void
}

/** Remounts when the user changes, so that no overlay of the previous user stays open. */
const Overlays = observer(function Overlays() {
  return <AppSheetModals key={useStores().userStore.selfUserId} />
})

const fill = { flex: 1 }

/** On phones, screen readers skip the screens while an overlay is above them. */
const Screens = observer(function Screens() {
  return (
    // A collapsible view becomes a native one only when it is hidden, which would move all screens into it.
    <View collapsable={false} style={fill} aria-hidden={Platform.OS !== 'web' && areScreensBelow()}>
      <RootNavigator />
    </View>
  )
})

const documentTitle = { formatter: () => 'zuRidor' }

export function AppNavigator({ initialNavigationState, onNavigationStateChange }: AppNavigatorProps) {
  const { authStore } = useStores()
  const linking = useLinking()
  const trackedRoute = useRef<string>(undefined)
  const frontPage = useRef<ReturnType<typeof pageInFront>>(undefined)

  useConnectivity()
  useBottomBarState()
  usePreloadResources()
  useMemoryWarning(() => {
    ImageCacheHelper.instance.clearCache()
    clearVideoPosters()
  })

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
        if (frontPage.current?.isInFront() === false) ignoreSecondTap()
        frontPage.current = pageInFront()
        const name = navigationRef.getCurrentRoute()?.name
        if (!name || name === trackedRoute.current) return
        trackedRoute.current = name
        OrvexTrack.logScreenView(name)
      }}
    >
      <Screens />
      <Overlays />
    </NavigationContainer>
  )
}
