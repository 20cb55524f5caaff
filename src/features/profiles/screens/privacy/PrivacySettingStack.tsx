import { createStackNavigator } from '@react-navigation/stack'
import { screenOptions } from '@/design-system/headers/screenOptions'
import type { TextKey } from '@/i18n/textKeys'
import { PrivacyScreen } from './PrivacyScreen'
import { BirthdaySettings, WorkAnniversarySettings } from './VisibilitySettings'

const Stack =
  createStackNavigator<Record<'home' | 'birthdaySettings' | 'workAnniversarySettings', undefined>>()

const header = (txTitle: TextKey, hasBorderBottom: boolean) =>
  screenOptions({ txTitle, hasBorderBottom, shownHeaderRight: false })

export default function PrivacySettingStack() {
  return (
    <Stack.Navigator initialRouteName="home">
      <Stack.Screen name="home" component={PrivacyScreen} options={header('general.privacy', false)} />
      <Stack.Screen
        name="birthdaySettings"
        component={BirthdaySettings}
        options={header('profile.birthday', true)}
      />
      <Stack.Screen
        name="workAnniversarySettings"
        component={WorkAnniversarySettings}
        options={header('profile.workAnniversary', true)}
      />
    </Stack.Navigator>
  )
}
