import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useCallback } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { handleUseCameraPermission } from '@/overlays/camera/devicePermissions'
import type { EnrollmentType } from '../model/FaceEnrollmentStore'

/** The screens inside the staff card. */
export type StaffCardScreens = {
  /** "content-only" shows the policy alone. */
  staffCardPrivacy: { mode?: 'content-only' | 'default' } | undefined
  /** `approver`: the approver's name at the time when the camera was opened. */
  enrollCamera: { type: EnrollmentType; approver: string }
  IntroduceFaceEnrollment: undefined
  IntroduceMaskedFaceEnrollment: undefined
  IntroduceFaceIsVerifying: undefined
}
type Screens = StackNavigationProp<StaffCardScreens>
export type AnyNavigation = NavigationProp<Record<string, object | undefined>>

export const useStaffCardNavigation = () => useNavigation<Screens>()

export function useReadPolicy() {
  const navigation = useStaffCardNavigation()
  return () => navigation.navigate('staffCardPrivacy', { mode: 'content-only' })
}

/**
 * Replaces the screen once the enrolment status belongs to a screen that is not in `own`, for example after the
 * approval. The calling component must be an observer.
 */
export function useScreenOfStatus(...own: (keyof StaffCardScreens)[]) {
  const navigation = useStaffCardNavigation()
  const { ruleRouteStaffCard } = useStores().faceEnrollmentStore
  const isOutdated = !own.includes(ruleRouteStaffCard)
  useFocusEffect(
    useCallback(() => {
      if (isOutdated) navigation.replace(ruleRouteStaffCard)
    }, [navigation, ruleRouteStaffCard, isOutdated]),
  )
}

/** Replaces the screen with the camera if the approver is known and the camera permission is granted. */
export function useOpenCamera(type: EnrollmentType) {
  const navigation = useStaffCardNavigation()
  const { faceEnrollmentStore } = useStores()
  return async () => {
    const { approver } = faceEnrollmentStore
    if (!approver || !(await handleUseCameraPermission())) return
    // Not focused after a second tap, or if the user went back during the permission request.
    if (navigation.isFocused()) navigation.replace('enrollCamera', { type, approver })
  }
}
