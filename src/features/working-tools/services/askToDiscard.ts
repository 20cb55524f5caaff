import { showActionSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'

/** The question before changes are given up. */
export function askToDiscard(leave: () => void) {
  keyboard.dismiss()
  showActionSheet({
    txMessage: 'general.messageAlertDiscard',
    txLabelConfirm: 'general.yes',
    onConfirm: leave,
  })
}
