import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { type ScreenOptions, screenOptions } from '@/design-system/headers/screenOptions'
import type { TextKey } from '@/i18n/textKeys'
import { HrProfileScreen } from '../hr/HrProfileScreen'
import { PayrollScreen } from '../hr/PayrollScreen'
import { AppLanguage } from './AppLanguage'
import { ProfileHomeScreen } from './ProfileHomeScreen'
import { SettingScreen } from './SettingScreen'

const Stack = createStackNavigator<Record<string, undefined>>()

const bare: ScreenOptions = { shownHeaderRight: false }
const lined: ScreenOptions = { ...bare, hasBorderBottom: true }

const screens: [name: string, screen: ComponentType, txTitle: TextKey, header: ScreenOptions][] = [
  ['profile', ProfileHomeScreen, 'profile.moduleName', { hideSearchIcon: true }],
  ['setting', SettingScreen, 'general.settings', lined],
  ['appLanguage', AppLanguage, 'general.appLanguage', lined],
  ['payroll', PayrollScreen, 'profile.payroll', bare],
  ['hrProfile', HrProfileScreen, 'profile.hrProfile.moduleName', bare],
]

/** The navigator of the signed-in user's profile menu, settings and HR screens. */
export default function ProfileStack() {
  return (
    <Stack.Navigator initialRouteName="profile">
      {screens.map(([name, screen, txTitle, header]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen}
          options={screenOptions({ ...header, txTitle })}
        />
      ))}
    </Stack.Navigator>
  )
}
