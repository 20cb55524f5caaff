import { loadPlayer } from './lottiePlayer'
import { lotties } from './lotties'

/**
 * Preloads the animations that must also show without a connection: the loading indicator of buttons, the
 * offline view and the sheet for a failed action.
 */
export const preloadAnimations = async () => {
  await Promise.allSettled([loadPlayer(), lotties.loading(), lotties.noInternet(), lotties.error()])
}
