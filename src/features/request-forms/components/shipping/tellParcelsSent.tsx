import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { FontSize } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { phoneDeskCall } from '@/foundation/helpers/contactActions'
import { navigate, replace, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { showActionStatus, showAlertModal } from '@/overlays/hosts/calls'
import type { Id } from '../../model/shipping'
import { leaveSuccess } from '../../services/leaveSuccess'
import { ShippingSummary } from './ShippingSummary'

/** Reports the sent request, with buttons that open the request or the home screen. */
export function tellParcelsSent(id: Id) {
  const isStillHere = screenStaysInFront()
  const leaveFor = leaveSuccess()
  const detail = { id: String(id) }
  showActionStatus({
    status: 'success',
    title: translate('work.shippingRecord'),
    subTitle: translate('work.shippingProcess'),
    isTemplateShipping: true,
    customDescriptionComponent: <ShippingSummary />,
    confirmTitle: translate('work.viewMyTicket'),
    backTitle: translate('work.backToHome'),
    // The request replaces the form in the history, unless another screen is in front by now.
    onConfirm: leaveFor(() => (isStillHere() ? replace : navigate)('requestDetail', detail)),
    onBackPress: leaveFor(() =>
      navigate('bottomTab', { screen: 'home', params: { screen: 'homeMainScreen' } }, { pop: true }),
    ),
  })
}

/** For a sender without any parcel codes left. Only the reception can issue new ones. */
export const tellCodesUsedUp = () =>
  showAlertModal({
    variant: 'warning',
    title: translate('work.submitNotAllowed'),
    description: (
      <TextHighlighter
        txKey="work.submitNotAllowedContent"
        boldWords={[translate('work.theReceptionist')]}
        style={centred}
        highlightStyle={{ fontSize: FontSize.MS }}
      />
    ),
    leftBtnTitle: translate('general.later'),
    rightBtnTitle: translate('general.contact'),
    onPressRightBtn: () => void phoneDeskCall({ phoneNumber: buildConfig.receptionPhoneNumber }),
  })

const centred = { textAlign: 'center' } as const
