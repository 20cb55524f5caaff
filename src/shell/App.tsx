import { QueryClientProvider } from '@tanstack/react-query'
import { lazy, Suspense, useEffect, useState } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { loadFonts } from '@/design-system/assets/loadFonts'
import { ErrorBoundary } from '@/design-system/feedback/ErrorBoundary'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { KeyboardAnimatedProvider } from '@/foundation/hooks/KeyboardAnimatedProvider'
import { useNavigationPersistence } from '@/foundation/navigation/useNavigationPersistence'
import { queryClient } from '@/foundation/query/queryClient'
import { useInitialRootStore } from '@/foundation/state/useInitialRootStore'
import { startTexts } from '@/i18n/i18n'
import { PortalHost, PortalProvider } from '@/overlays/hosts/portal'
import { catalogueAddress } from './catalogue/catalogueAddress'
import { AppNavigator } from './navigation/AppNavigator'
import { RootFrame } from './RootFrame'
import { startLater } from './startLater'

// Only development and test builds hold the catalogue of the design system.
const Catalogue =
  __DEV__ || process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? lazy(() => import('./catalogue/CataloguePage'))
    : undefined

const hosts = [
  PortalHostName.Reaction,
  PortalHostName.RootSheet,
  PortalHostName.Dropdown,
  PortalHostName.SnackBar,
]

function useFontsAndTexts() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    const done = () => setIsReady(true)
    Promise.all([loadFonts(), startTexts]).then(done, done) // the app also works without them
  }, [])
  return isReady
}

/** Renders nothing until the stored state has been restored. The splash screen stays visible until then. */
export function App() {
  const { isRestored, initialNavigationState, onNavigationStateChange } = useNavigationPersistence()
  const { rehydrated } = useInitialRootStore(startLater)
  const hasFontsAndTexts = useFontsAndTexts()
  if (!rehydrated || !isRestored || !hasFontsAndTexts) return null

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeyboardAnimatedProvider>
        <QueryClientProvider client={queryClient}>
          <RootFrame>
            <ErrorBoundary>
              <PortalProvider>
                {Catalogue && catalogueAddress() ? (
                  <Suspense fallback={null}>
                    <Catalogue />
                  </Suspense>
                ) : (
                  <AppNavigator
                    initialNavigationState={initialNavigationState}
                    onNavigationStateChange={onNavigationStateChange}
                  />
                )}
                {hosts.map((name) => (
                  <PortalHost key={name} name={name} />
                ))}
              </PortalProvider>
            </ErrorBoundary>
          </RootFrame>
        </QueryClientProvider>
      </KeyboardAnimatedProvider>
    </SafeAreaProvider>
  )
}
