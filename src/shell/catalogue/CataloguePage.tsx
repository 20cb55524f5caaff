import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { AppSheetModals } from '@/overlays/hosts/AppSheetModals'
import { splash } from '@/platform/splash'
import { firstScreenIsThere } from '@/shell/navigation/firstScreen'
import CatalogueScreen from './CatalogueScreen'

/** The catalogue with the navigation container and the sheets that the app's screens also have. */
export default function CataloguePage() {
  useEffect(() => {
    splash.hide()
    firstScreenIsThere()
  }, [])
  return (
    <NavigationContainer>
      <CatalogueScreen />
      <AppSheetModals />
    </NavigationContainer>
  )
}
