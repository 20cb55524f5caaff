import { appStorage } from '@/foundation/storage/appStorage'
import { showBottomSheet } from '@/overlays/hosts/calls'

const TIMEOUT_LATER_TIME = '@TIMEOUT_LATER_TIME'
const SNOOZE_MS = 86_400_000
/** Lets the sheet slide away before the store comes up. */
const BUTTON_DELAY_MS = 300

/** A sheet that asks something: neither a drag nor a tap beside it closes it. */
export const unclosable = { enableGestureHandler: false, backdropTouchable: false }

/** Offers a newer release of the store. After an answer it keeps quiet for a day, counted from the offer. */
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
