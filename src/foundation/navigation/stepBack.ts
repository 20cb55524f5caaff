import { DOUBLE_TAP_MS } from '../hooks/usePressBeside'
import { goBack } from './navigationService'

let lastStep = -Infinity

/**
 * The press handler of back buttons. Ignores the second tap of a double tap, which a busy phone may deliver
 * before it has closed the screen.
 */
export function stepBack(leave: () => void = goBack) {
  if (performance.now() - lastStep < DOUBLE_TAP_MS) return
  lastStep = performance.now()
  leave()
}
