import { AlertSheet } from '@/overlays/modals/AlertSheet'
import { UpdateAnimation } from './UpdateAnimation'

/** Asks for the restart that a freshly installed package needs. */
export const CodePushUpdateSheet = ({ onConfirm }: { onConfirm: () => void }) => (
  <AlertSheet
    isUseSafeArea
    isReverseButtons
    CustomIcon={UpdateAnimation}
    txTitle="codePush.newVersionInstalled"
    txDesc="codePush.messageUpdateCodePush"
    textConfirmBtn="codePush.restart"
    onConfirm={onConfirm}
  />
)
