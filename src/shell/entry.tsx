import '@/design-system/theme/styles'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { enableScreens } from 'react-native-screens'
import { appDescriptor } from '@/foundation/config/appDescriptor'
import { isStoredForUs } from '@/foundation/storage/ownStorage'
import { startAnewUnless } from '@/platform/other-tabs'
import { push } from '@/platform/push'
import { EmployeeApp } from './EmployeeApp'
import { awaitFirstScreen } from './navigation/firstScreen'
import { openingScreens } from './navigation/openingScreens'
import { loadAhead } from './navigation/screenTable'

// In a browser, too, a tab that is not on show is neither drawn nor read out.
enableScreens()

// The system itself shows what arrives while the app is in the background.
push.setBackgroundHandler(async () => {})

startAnewUnless(isStoredForUs)

awaitFirstScreen()
loadAhead(openingScreens())

AppRegistry.registerComponent(appDescriptor.name, () => EmployeeApp)
// Also under the name that the generated native projects start; a browser starts it here.
registerRootComponent(EmployeeApp)
