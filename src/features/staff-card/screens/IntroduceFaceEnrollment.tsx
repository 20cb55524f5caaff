import { observer } from 'mobx-react-lite'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { SectionInfo } from '@/design-system/layout/SectionInfo'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { currentSession } from '@/foundation/state/session'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { showActionSheet, showSnackBar } from '@/overlays/hosts/calls'
import { FaceAnimation, FacePage, PrivacyLink } from '../components/intro/FacePage'
import { useReadPolicy, useScreenOfStatus, useStaffCardNavigation } from './staffCardRoutes'

const Mask = () => <LottieView source={lotties.preapareMask} style={{ width: 44, height: 44 }} />
const Chevron = () => <ChevronRight color={Colors.grey_05} />

/** The details of the user's face enrolment, with a link to the one with a mask and a button to remove it. */
export const IntroduceFaceEnrollment = observer(function IntroduceFaceEnrollment() {
  useLanguage()
  // After an enrolment, this screen also shows that it waits for approval.
  useScreenOfStatus('IntroduceFaceEnrollment', 'IntroduceFaceIsVerifying')
  const navigation = useStaffCardNavigation()
  const readPolicy = useReadPolicy()
  const { faceEnrollmentStore: store } = useStores()
  const { isEnrolled } = store

  const askToRemove = () =>
    showActionSheet({
      txMessage: 'staffCard.popupCleanFaceID.message',
      tOptionMessage: { type: isEnrolled ? 'remove' : 'cancel' },
      txLabelConfirm: 'staffCard.popupCleanFaceID.textConfirm',
      txLabelCancel: isEnrolled ? undefined : 'general.no',
      onConfirm: async () => {
        if (!navigation.isFocused()) return // a new enrolment status has replaced this screen
        const session = currentSession()
        const isGone = await store.cancelOrRemoveFaceId()
        if (!isGone && session === currentSession()) showSnackBar({ txMessage: 'general.somethingWentWrong' })
      },
    })

  return (
    <FacePage
      testID={TestIDs.IntroduceFaceEnrollment.screen}
      picture={<FaceAnimation source={lotties.faceRecognition} />}
      txTitle="staffCard.faceRecognition"
      text="staffCard.quiboFace.introduce"
      footer={
        <>
          <PrivacyLink onPress={readPolicy} />
          <Button
            multilangLabel={isEnrolled ? 'staffCard.removeFaceId' : 'staffCard.cancelFaceId'}
            disabled={!store.approver}
            isLoading={store.isRemoveOrCannelFaceId}
            onPress={askToRemove}
          />
        </>
      }
    >
      {isEnrolled ? (
        <Button.Shortcut
          background={Colors.white_01}
          Leading={Mask}
          title={translate('staffCard.faceRecognitionWithMask')}
          subTitle={translate('staffCard.faceRecognitionWithMaskDesc')}
          Trailing={Chevron}
          onPress={() => navigation.navigate('IntroduceMaskedFaceEnrollment')}
        />
      ) : null}
      <SectionInfo dataInfo={store.sectionEnrollInfo('Normal')} />
    </FacePage>
  )
})
