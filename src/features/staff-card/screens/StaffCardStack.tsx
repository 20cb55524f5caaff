import { useFocusEffect } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { Header } from '@/design-system/headers/Header'
import { type ScreenOptions, screenOptions } from '@/design-system/headers/screenOptions'
import { useStores } from '@/foundation/state/useStores'
import { HeaderTextButton } from '../components/HeaderTextButton'
import { CentredSpinner } from '../components/intro/CentredSpinner'
import type { FaceEnrollment } from '../model/FaceEnrollmentStore'
import { EnrollCamera } from './EnrollCamera'
import { IntroduceFaceEnrollment } from './IntroduceFaceEnrollment'
import { IntroduceFaceIsVerifying } from './IntroduceFaceIsVerifying'
import { IntroduceMaskedFaceEnrollment } from './IntroduceMaskedFaceEnrollment'
import { StaffCardPrivacy } from './StaffCardPrivacy'
import type { StaffCardScreens } from './staffCardRoutes'

const Stack = createStackNavigator<StaffCardScreens>()

const header = (options?: ScreenOptions) => screenOptions({ shownHeaderRight: false, ...options })

/** The initial screen. Does not change when the enrolment status changes later. */
function useFirstScreen({ isStatusKnown, ruleRouteStaffCard }: FaceEnrollment) {
  const first = useRef<FaceEnrollment['ruleRouteStaffCard']>(undefined)
  if (isStatusKnown) first.current ??= ruleRouteStaffCard
  return first.current
}

/**
 * Opens the staff card at the screen for the enrolment status: consent, pending approval or enrolled face.
 */
export default observer(function StaffCardStack() {
  const { faceEnrollmentStore: store } = useStores()
  const first = useFirstScreen(store)
  // Repeated on return from a screen above the staff card, because the status may have changed meanwhile.
  useFocusEffect(useCallback(() => void store.fetchEnrollData(), [store]))
  if (!first) {
    return (
      <>
        <Header shownHeaderRight={false} />
        {store.enrolment.isFailed ? <CouldNotLoad onRetry={store.fetchEnrollData} /> : <CentredSpinner />}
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
})
