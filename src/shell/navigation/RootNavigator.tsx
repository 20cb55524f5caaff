import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useMemo } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { screenOptions } from '@/design-system/headers/screenOptions'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { useStores } from '@/foundation/state/useStores'
import { device } from '@/platform/device'
import { LoginScreen } from '@/shell/auth/LoginScreen'
import { BottomTabNavigator } from '@/shell/tabs/BottomTabNavigator'
import { LazyScreen } from './LazyScreen'
import { optionsOf } from './optionsOf'
import { bottomTab, login, routesAboveTabs, tabPagesAboveTabs } from './routes'
import { SplashScreen } from './SplashScreen'
import { useSignedInStart } from './useSignedInStart'

const Stack = createStackNavigator<Record<string, any>>()

// A screen that is opened by its URL may get no params. With this default, it can read them without a check.
const noParams = {}

/**
 * On iPhones, a modal screen starts below the status bar, so its content needs no top inset. The area behind the
 * status bar is black.
 */
function ModalScreen({ children }: { children: ReactElement }) {
  const insets = useSafeAreaInsets()
  const insetsBelowBar = useMemo(() => ({ ...insets, top: 0 }), [insets])
  return (
    <SafeAreaInsetsContext value={insetsBelowBar}>
      <FocusAwareStatusBar barStyle="light-content" />
      {children}
    </SafeAreaInsetsContext>
  )
}

const screenLayout = ({ options, children }: { options: StackNavigationOptions; children: ReactElement }) =>
  device.platform === 'ios' && options.presentation === 'modal' ? (
    <ModalScreen>{children}</ModalScreen>
  ) : (
    children
  )

const splash = (
  <Stack.Screen name="splash" component={SplashScreen} options={screenOptions({ headerShown: false })} />
)
const signedOut = <Stack.Screen name="login" component={LoginScreen} options={optionsOf(login)} />
const signedIn = (
  <>
    <Stack.Screen name="bottomTab" component={BottomTabNavigator} options={optionsOf(bottomTab)} />
    {Object.entries({ ...routesAboveTabs, ...tabPagesAboveTabs }).map(([name, route]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={LazyScreen}
        initialParams={noParams}
        options={optionsOf(route)}
      />
    ))}
  </>
)

/** The sign-in state determines which routes exist. Until it is known, only the splash screen does. */
export const RootNavigator = observer(function RootNavigator() {
  const { appState, isNavigationReady } = useStores().authStore
  useSignedInStart()

  const isDeciding = appState === 'authenticating' || !isNavigationReady
  return (
    // A URL or link that requires a sign-in is kept until its routes exist.
    <Stack.Navigator UNSTABLE_routeNamesChangeBehavior="lastUnhandled" screenLayout={screenLayout}>
      {isDeciding ? splash : appState === 'in-app' ? signedIn : signedOut}
    </Stack.Navigator>
  )
})
