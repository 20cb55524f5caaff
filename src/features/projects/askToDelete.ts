import { translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { showAlertModal } from '@/overlays/hosts/calls'

type Question = { title: TextKey; description: TextKey; confirm?: TextKey; onConfirm: () => void }

/** Asks for confirmation before a project or something in it is deleted. */
export const askToDelete = ({ title, description, confirm = 'general.delete', onConfirm }: Question) =>
  showAlertModal({
    variant: 'delete',
    title: translate(title),
    description: translate(description),
    leftBtnTitle: translate('general.cancel'),
    rightBtnTitle: translate(confirm),
    onPressRightBtn: onConfirm,
  })
