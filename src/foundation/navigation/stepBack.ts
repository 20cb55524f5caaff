import { DOUBLE_TAP_MS } from '../hooks/usePressBeside'
import { goBack } from './navigationService'

let lastStep = 0

/**
 * What a button that leads back does: one step for one tap. The second tap of a double tap still reaches the page that is
 * sliding away, or the one that comes up below it.
 */
export function stepBack(leave: () => void = goBack) {
  if (Date.now() - lastStep < DOUBLE_TAP_MS) return
  lastStep = Date.now()
  leave()
}
