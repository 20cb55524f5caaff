import { observer } from 'mobx-react-lite'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { SectionInfo } from '@/design-system/layout/SectionInfo'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { FaceAnimation, FacePage, PrivacyLink } from '../components/intro/FacePage'
import { useOpenCamera, useReadPolicy } from './staffCardRoutes'

/** The additional face enrolment with a mask. */
export const IntroduceMaskedFaceEnrollment = observer(function IntroduceMaskedFaceEnrollment() {
  useLanguage()
  const readPolicy = useReadPolicy()
  const openCamera = useOpenCamera('masked')
  const { faceEnrollmentStore: store } = useStores()
  const isNew = store.labelMaskStatus === 'NotEnrolled'
  return (
    <FacePage
      picture={<FaceAnimation source={lotties.preapareMask} />}
      txTitle="staffCard.faceRecognitionWithMask"
      text="staffCard.faceRecognitionWithMaskDescFull"
      footer={
        <>
          <PrivacyLink onPress={readPolicy} />
          {isNew ? <Button multilangLabel="staffCard.enrollWithMask" onPress={openCamera} /> : null}
        </>
      }
    >
      {isNew ? null : <SectionInfo dataInfo={store.sectionEnrollInfo('Masked')} />}
    </FacePage>
  )
})
