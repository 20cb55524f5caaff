import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { useAutoRun } from '@/foundation/state/useAutoRun'
import { useStores } from '@/foundation/state/useStores'
import { hideActionSheet, showActionStatus, showBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { CaptureView } from '../components/camera/CaptureView'
import type { EnrollmentType } from '../model/FaceEnrollmentStore'
import { type StaffCardScreens, useStaffCardNavigation } from './staffCardRoutes'
import { useCaptureScreen } from './useCaptureScreen'

const AFTER = {
  normal: { success: 'IntroduceFaceEnrollment', error: 'staffCardPrivacy' },
  masked: { success: 'IntroduceMaskedFaceEnrollment', error: 'IntroduceMaskedFaceEnrollment' },
} as const

const Enrolled = ({ approver }: { approver: string }) => (
  <BaseText variant="subtitle1" style={{ textAlign: 'center' }}>
    {`${translate('staffCard.quiboFace.descEnrollSuccess')} `}
    <BaseText variant="subtitle1" fontStyle="medium" textColor={Colors.orange_01}>
      {approver}
    </BaseText>
  </BaseText>
)

/** Enrols the face in front of the camera and shows the result. */
export function EnrollCamera() {
  const { type, approver } = useRoute<RouteProp<StaffCardScreens, 'enrollCamera'>>().params
  const navigation = useStaffCardNavigation()
  const isFocused = useIsFocused()
  const { faceEnrollmentStore: store } = useStores()
  const capture = useMemo(() => ({ store, type }), [store, type])

  useLayoutEffect(() => store.setEnrollmentType(type), [store, type])
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  useCaptureScreen(capture)

  useAutoRun(() => {
    const { processStatus } = store
    if (!isFocused || (processStatus !== 'success' && processStatus !== 'error')) return
    hideActionSheet() // the enrolment has ended, so do not ask any more whether to cancel it
    let isLeft = false
    const leave = () => {
      if (isLeft) return
      isLeft = true
      store.setProcessStatus('initial')
      runAfterInteractions(() => {
        // Replace the camera even if it is covered by a screen that a notification has opened.
        if (isOpen.current) navigation.replace(AFTER[type as EnrollmentType][processStatus])
      })
    }
    if (processStatus === 'error') {
      const options = { enableGestureHandler: false, backdropTouchable: false, onClose: leave }
      showBottomSheet('enrollFail', { props: { onConfirm: leave }, options })
      return
    }
    // Loads the new status while the success message is shown.
    void store.fetchEnrollData()
    showActionStatus({
      status: 'success',
      title: translate('general.success'),
      customDescriptionComponent: <Enrolled approver={approver} />,
      allowGoBack: false,
      confirmTitle: translate('general.done'),
      onConfirm: leave,
    })
  }, [isFocused])

  return <CaptureView capture={capture} />
}
