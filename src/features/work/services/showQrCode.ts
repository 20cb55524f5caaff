import { translate } from '@/design-system/text/translate'
import { showActionStatus, showBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { screenInFront } from './screenInFront'
import { WorkServices } from './WorkServices'

let asked: string | undefined

/**
 * Loads and shows the QR code with which the post room identifies a parcel. Shows nothing if the user has
 * left the screen meanwhile.
 */
export async function showQrCode(id: string) {
  if (asked === id) return
  asked = id
  const screen = screenInFront()
  const show = (work: () => void) => {
    if (screenInFront() === screen) runAfterInteractions(work)
  }
  try {
    const valueQRCode = await WorkServices.getValueQRCode({ taskID: id })
    show(() => showBottomSheet('qrCodeGenSheet', { props: { id, valueQRCode } }))
  } catch {
    show(() => showActionStatus({ status: 'fail', description: translate('work.somethingWentWrong') }))
  } finally {
    asked = undefined
  }
}
