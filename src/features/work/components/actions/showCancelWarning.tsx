import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { phoneDeskCall } from '@/foundation/helpers/contactActions'
import { showAlertModal } from '@/overlays/hosts/calls'

/** Tells the user that the post room has already taken the parcel, so that only the reception can help. */
export const showCancelWarning = () =>
  showAlertModal({
    variant: 'warning',
    title: translate('work.cancelWarning'),
    description: (
      <TextHighlighter
        txKey="work.warningCancelRequest"
        boldWords={[translate('work.theReceptionist')]}
        style={styles.text}
        highlightStyle={styles.receptionist}
      />
    ),
    leftBtnTitle: translate('general.later'),
    rightBtnTitle: translate('contacts.contact'),
    onPressRightBtn: () => void phoneDeskCall({ phoneNumber: buildConfig.receptionPhoneNumber }),
  })

const styles = StyleSheet.create({
  text: { textAlign: 'center', color: AppTheme.neutral_7 },
  receptionist: { color: AppTheme.neutral_11 },
})
