import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import type { RecipientInfo } from '@/features/work'
import { Trans } from '@/i18n/Trans'
import { showAlertModal } from '@/overlays/hosts/calls'

const description = (context: 'add' | 'edit', values: Record<string, unknown>) => (
  <Trans
    i18nKey="work.cancleParcel"
    context={context}
    values={values}
    components={{ text: <BaseText variant="subtitle2" fontStyle="semi-bold" /> }}
  />
)

export const askToDelete = ({ name }: RecipientInfo, onConfirm: () => void) =>
  showAlertModal({
    variant: 'delete',
    title: translate('work.confirmDelete'),
    description: description('add', { name }),
    leftBtnTitle: translate('general.cancel'),
    rightBtnTitle: translate('general.delete'),
    onPressRightBtn: onConfirm,
  })

/** The cancellation is sent only when the user saves the form. */
export const askToCancel = ({ codeBill }: RecipientInfo, onConfirm: () => void) =>
  showAlertModal({
    variant: 'cancel',
    title: translate('work.cancleParcel'),
    description: description('edit', { codeBill }),
    leftBtnTitle: translate('general.back'),
    rightBtnTitle: translate('general.confirm'),
    rightBtnStyle: { backgroundColor: Colors.error },
    onPressRightBtn: onConfirm,
  })
