import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { sleep } from '@/foundation/helpers/sleep'
import { replace } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { handleUseCameraPermission } from '@/overlays/camera/devicePermissions'
import { CentredSpinner } from '../components/intro/CentredSpinner'
import { FaceAnimation, FacePage } from '../components/intro/FacePage'

/** Minimum time for the spinner, so that it does not just flash up. */
const SHORTEST_WAIT_MS = 500

/** Shows whether the user's face is enrolled for the parking gate, and lets them enrol it. */
export default observer(function ParkingFormScreen() {
  const navigation = useNavigation()
  const { faceEnrollmentParkingStore: store } = useStores()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    let isShown = true
    Promise.all([store.fetchEnrollParkingData(), sleep(SHORTEST_WAIT_MS)]).then(
      () => isShown && setIsLoading(false),
    )
    return () => {
      isShown = false
    }
  }, [store])

  const openCamera = async () => {
    if ((await handleUseCameraPermission()) && navigation.isFocused()) replace('enrollCameraParking')
  }

  if (isLoading || store.isFetchingEnroll) return <CentredSpinner />
  if (store.enrolment.isFailed) return <CouldNotLoad onRetry={store.fetchEnrollParkingData} />
  if (store.isEnrolled) {
    return (
      <FacePage
        picture={<FaceAnimation source={lotties.success} speed={0.5} />}
        txTitle="general.youAreAllSet"
        text="general.dontNeedActionMore"
      />
    )
  }
  return (
    <FacePage
      picture={<FaceAnimation source={lotties.faceRecognition} />}
      txTitle="work.parkingGateFaceAccess.title"
      text="work.parkingGateFaceAccess.content"
      footer={<Button multilangLabel="general.setUp" onPress={openCamera} />}
    />
  )
})
