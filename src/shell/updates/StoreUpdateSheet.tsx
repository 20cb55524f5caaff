import { translate } from '@/design-system/text/translate'
import { AlertSheet } from '@/overlays/modals/AlertSheet'
import { UpdateAnimation } from './UpdateAnimation'

export type StoreUpdateSheetProps = { version: string; onCancel: () => void; onConfirm: () => void }

/** Offers a newer release from the app store. */
export const StoreUpdateSheet = ({ version, onCancel, onConfirm }: StoreUpdateSheetProps) => (
  <AlertSheet
    isUseSafeArea
    isReverseButtons
    CustomIcon={UpdateAnimation}
    txTitle="codePush.updateNewVersion"
    desc={translate('codePush.messageUpdateStore', { version })}
    textConfirmBtn="codePush.update"
    textCancelBtn="codePush.later"
    onConfirm={onConfirm}
    onCancel={onCancel}
  />
)
