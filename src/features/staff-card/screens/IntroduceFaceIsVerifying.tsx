import { observer } from 'mobx-react-lite'
import { Button } from '@/design-system/buttons/Button'
import { FaceIdIcon } from '@/design-system/icons/FaceIdIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { useTheme } from '@/design-system/theme/styles'
import { navigate } from '@/foundation/navigation/navigationService'
import { stepBack } from '@/foundation/navigation/stepBack'
import { useStores } from '@/foundation/state/useStores'
import { Trans } from '@/i18n/Trans'
import { useLanguage } from '@/i18n/useLanguage'
import { FacePage, PrivacyLink } from '../components/intro/FacePage'
import { useReadPolicy, useScreenOfStatus } from './staffCardRoutes'

const ICON_SIZE = responsiveWidth(67)

/** Shown while the enrolment waits for the approver. */
export const IntroduceFaceIsVerifying = observer(function IntroduceFaceIsVerifying() {
  const { primary } = useTheme()
  useLanguage()
  useScreenOfStatus('IntroduceFaceIsVerifying')
  const readPolicy = useReadPolicy()
  const { approver, approverDomain } = useStores().faceEnrollmentStore
  const openApprover = approverDomain ? () => navigate('userDetail', { domain: approverDomain }) : undefined
  const name = (
    <BaseText variant="subtitle2" fontStyle="semi-bold" textColor={primary} onPress={openApprover} />
  )
  return (
    <FacePage
      picture={<FaceIdIcon width={ICON_SIZE} color={primary} />}
      txTitle="staffCard.faceIdEnrolled"
      text={{
        of: (
          <Trans
            i18nKey="staffCard.waitingApproverFromLM"
            values={{ approver: approver || translate('work.lineManager') }}
            components={{ approver: name }}
          />
        ),
      }}
      footer={
        <>
          <PrivacyLink onPress={readPolicy} />
          <Button multilangLabel="staffCard.backToHome" onPress={() => stepBack()} />
        </>
      }
    />
  )
})
