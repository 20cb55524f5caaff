import { showActionSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'

/** Asks the user before unsaved changes are discarded. */
export function askToDiscard(leave: () => void) {
  keyboard.dismiss()
  showActionSheet({
    txMessage: 'general.messageAlertDiscard',
    txLabelConfirm: 'general.yes',
    onConfirm: leave,
  })
}
