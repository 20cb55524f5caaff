import { appStorage } from '@/foundation/storage/appStorage'
import { showBottomSheet } from '@/overlays/hosts/calls'

const TIMEOUT_LATER_TIME = '@TIMEOUT_LATER_TIME'
const SNOOZE_MS = 86_400_000
/** The time until the sheet has closed. The store page opens only after that. */
const BUTTON_DELAY_MS = 300

/** Options for a sheet that opens by itself. Only its buttons close it, not a drag or a tap outside. */
export const unclosable = { enableGestureHandler: false, backdropTouchable: false, ignoresEarlyTaps: true }

/**
 * Offers a newer release from the app store. After the user has answered, the next offer comes at least a day
 * after this one.
 */
export function offerRelease(version: string, openStorePage: () => void) {
  const offeredAt = Date.now()
  const lastOffer = appStorage.getNumber(TIMEOUT_LATER_TIME)
  if (lastOffer && offeredAt - lastOffer <= SNOOZE_MS) return

  const answer = (act?: () => void) => () => {
    setTimeout(() => {
      act?.()
      appStorage.saveNumber(TIMEOUT_LATER_TIME, offeredAt)
    }, BUTTON_DELAY_MS)
  }
  showBottomSheet('storeUpdate', {
    props: { version, onCancel: answer(), onConfirm: answer(openStorePage) },
    options: unclosable,
  })
}
