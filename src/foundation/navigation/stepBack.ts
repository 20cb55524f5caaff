import { DOUBLE_TAP_MS } from '../hooks/usePressBeside'
import { goBack } from './navigationService'

let lastStep = -Infinity

/**
 * What a button that leads back does: one step for one tap. A busy phone may hear the second tap of a double tap before
 * it has taken the first step.
 */
export function stepBack(leave: () => void = goBack) {
  if (performance.now() - lastStep < DOUBLE_TAP_MS) return
  lastStep = performance.now()
  leave()
}
