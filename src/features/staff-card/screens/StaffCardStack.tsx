import { createStackNavigator } from '@react-navigation/stack'
import { when } from 'mobx'
import { useEffect, useState } from 'react'
import { Header } from '@/design-system/headers/Header'
import { type ScreenOptions, screenOptions } from '@/design-system/headers/screenOptions'
import { useStores } from '@/foundation/state/useStores'
import { HeaderTextButton } from '../components/HeaderTextButton'
import { CentredSpinner } from '../components/intro/CentredSpinner'
import { EnrollCamera } from './EnrollCamera'
import { IntroduceFaceEnrollment } from './IntroduceFaceEnrollment'
import { IntroduceFaceIsVerifying } from './IntroduceFaceIsVerifying'
import { IntroduceMaskedFaceEnrollment } from './IntroduceMaskedFaceEnrollment'
import { StaffCardPrivacy } from './StaffCardPrivacy'
import type { StaffCardScreens } from './staffCardRoutes'

const Stack = createStackNavigator<StaffCardScreens>()

const header = (options?: ScreenOptions) => screenOptions({ shownHeaderRight: false, ...options })

/** The first screen, once somebody has told how the enrolment stands, or has failed to. */
function useFirstScreen() {
  const { faceEnrollmentStore: store } = useStores()
  const [first, setFirst] = useState(store.isStatusKnown ? store.ruleRouteStaffCard : undefined)
  useEffect(() => {
    if (store.isStatusKnown) return
    void store.fetchEnrollData()
    // Home may have asked already.
    return when(
      () => !store.isFetchingEnroll,
      () => setFirst(store.ruleRouteStaffCard),
    )
  }, [store])
  return first
}

/** The staff card opens where the person stands: at the consent, with the approver, or at the enrolled face. */
export default function StaffCardStack() {
  const first = useFirstScreen()
  if (!first) {
    return (
      <>
        <Header shownHeaderRight={false} />
        <CentredSpinner />
      </>
    )
  }
  return (
    <Stack.Navigator initialRouteName={first}>
      <Stack.Screen name="IntroduceFaceEnrollment" component={IntroduceFaceEnrollment} options={header()} />
      <Stack.Screen
        name="staffCardPrivacy"
        component={StaffCardPrivacy}
        options={({ route }) =>
          header(
            route.params?.mode === 'content-only' ? { txTitle: 'staffCard.privacy.headerTitle' } : undefined,
          )
        }
      />
      <Stack.Screen
        name="enrollCamera"
        component={EnrollCamera}
        options={header({ gestureEnabled: false })}
      />
      <Stack.Screen
        name="IntroduceMaskedFaceEnrollment"
        component={IntroduceMaskedFaceEnrollment}
        options={({ navigation }) =>
          header({ headerLeft: () => <HeaderTextButton onPress={navigation.goBack} /> })
        }
      />
      <Stack.Screen
        name="IntroduceFaceIsVerifying"
        component={IntroduceFaceIsVerifying}
        options={header({ gestureEnabled: false })}
      />
    </Stack.Navigator>
  )
}
