import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { type ScreenOptions, screenOptions } from '@/design-system/headers/screenOptions'
import { HrProfileScreen } from '../hr/HrProfileScreen'
import { PayrollScreen } from '../hr/PayrollScreen'
import { AppLanguage } from './AppLanguage'
import { ProfileHomeScreen } from './ProfileHomeScreen'
import { SettingScreen } from './SettingScreen'

const Stack = createStackNavigator<Record<string, undefined>>()

const screens: [name: string, screen: ComponentType, header: ScreenOptions][] = [
  ['profile', ProfileHomeScreen, { txTitle: 'profile.moduleName', hideSearchIcon: true }],
  ['setting', SettingScreen, { txTitle: 'general.settings', shownHeaderRight: false, hasBorderBottom: true }],
  [
    'appLanguage',
    AppLanguage,
    { txTitle: 'general.appLanguage', shownHeaderRight: false, hasBorderBottom: true },
  ],
  ['payroll', PayrollScreen, { txTitle: 'profile.payroll', shownHeaderRight: false }],
  ['hrProfile', HrProfileScreen, { txTitle: 'profile.hrProfile.moduleName', shownHeaderRight: false }],
]

/** The signed-in person's own corner of the app. */
export default function ProfileStack() {
  return (
    <Stack.Navigator initialRouteName="profile">
      {screens.map(([name, screen, header]) => (
        <Stack.Screen key={name} name={name} component={screen} options={screenOptions(header)} />
      ))}
    </Stack.Navigator>
  )
}
