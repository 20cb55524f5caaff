import '@/design-system/theme/styles'
import { registerRootComponent } from 'expo'
import { enableScreens } from 'react-native-screens'
import { push } from '@/platform/push'
import { EmployeeApp } from './EmployeeApp'

// In a browser, too, a tab that is not on show is neither drawn nor read out.
enableScreens()

// The system itself shows what arrives while the app is in the background.
push.setBackgroundHandler(async () => {})

registerRootComponent(EmployeeApp)
