import { lazy, Suspense } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { catalogueAddress } from './catalogue/catalogueAddress'

// Only development and test builds hold the catalogue of the design system.
const Catalogue =
  __DEV__ || process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? lazy(() => import('./catalogue/CatalogueScreen'))
    : undefined

export function Root() {
  const catalogue = Catalogue && catalogueAddress()
  return (
    <SafeAreaProvider>
      <Suspense fallback={null}>{catalogue ? <Catalogue /> : null}</Suspense>
    </SafeAreaProvider>
  )
}
