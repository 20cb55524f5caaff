import { useIsFocused } from '@react-navigation/native'
import { useMemo } from 'react'
import { translate } from '@/design-system/text/translate'
import { buildConfig } from '@/foundation/config/buildConfig'
import { phoneDeskCall } from '@/foundation/helpers/contactActions'
import { navigate } from '@/foundation/navigation/navigationService'
import { useAutoRun } from '@/foundation/state/useAutoRun'
import { useStores } from '@/foundation/state/useStores'
import { hideActionSheet, showActionStatus } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { CaptureView } from '../components/camera/CaptureView'
import { useCaptureScreen } from './useCaptureScreen'

const goHome = () => navigate('bottomTab', { screen: 'home', params: { screen: 'homeMainScreen' } })

/** Sets up the face for the parking gate. */
export default function EnrollCameraParking() {
  const isFocused = useIsFocused()
  const { faceEnrollmentParkingStore: store } = useStores()
  const capture = useMemo(() => ({ store, isParking: true as const }), [store])
  useCaptureScreen(capture)

  useAutoRun(() => {
    const { processStatus } = store
    if (!isFocused || (processStatus !== 'success' && processStatus !== 'error')) return
    hideActionSheet() // the enrolment has ended, so do not ask any more whether to cancel it
    const leave = () => {
      store.setProcessStatus('initial')
      runAfterInteractions(goHome)
    }
    if (processStatus === 'success') {
      showActionStatus({
        status: 'success',
        title: translate('general.setUpComplete'),
        description: translate('work.parkingGateFaceAccess.completeContent'),
        allowGoBack: false,
        confirmTitle: translate('staffCard.backToHome'),
        onConfirm: leave,
      })
      return
    }
    showActionStatus({
      status: 'fail',
      title: translate('work.parkingGateFaceAccess.failTitle'),
      description: translate('work.parkingGateFaceAccess.failContent'),
      isCustomButtonAction: true,
      backTitle: translate('staffCard.backToHome'),
      onBackPress: leave,
      confirmTitle: translate('general.contactIT'),
      onConfirm: () => {
        store.setProcessStatus('initial')
        void phoneDeskCall({ phoneNumber: buildConfig.itHelpdeskPhoneNumber })
      },
    })
  }, [isFocused])

  return <CaptureView capture={capture} />
}
