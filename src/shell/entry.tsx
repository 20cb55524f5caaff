import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { enableScreens } from 'react-native-screens'
import { appDescriptor } from '@/foundation/config/appDescriptor'
import { hasUser, isStoredForUs } from '@/foundation/storage/ownStorage'
import { restartUnless } from '@/platform/other-tabs'
import { push } from '@/platform/push'
import { EmployeeApp } from './EmployeeApp'
import { awaitFirstScreen } from './navigation/firstScreen'
import { openingScreens } from './navigation/openingScreens'
import { loadAhead } from './navigation/screenTable'
// On phones, other imports run only when they are first used. That would be too late for these two.
import '@/platform/splash'
import './composition/areas'

// Also has an effect in a browser: inactive tabs are hidden from the layout and from screen readers.
enableScreens()

// Nothing to do: the operating system shows messages that arrive while the app is in the background.
push.setBackgroundHandler(async () => {})

restartUnless(isStoredForUs, hasUser)

awaitFirstScreen()
loadAhead(openingScreens())

AppRegistry.registerComponent(appDescriptor.name, () => EmployeeApp)
// Also registers the name that the generated native projects start. In a browser, this call starts the app.
registerRootComponent(EmployeeApp)
