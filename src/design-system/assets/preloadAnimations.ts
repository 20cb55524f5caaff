import { loadPlayer } from './lottiePlayer'
import { lotties } from './lotties'

/**
 * Fetches, in an idle moment after start, what must not wait for the network when its time comes: the mark of
 * busy buttons, the view that says that the network is gone, and the page that says that something failed.
 */
export const preloadAnimations = async () => {
  await Promise.allSettled([loadPlayer(), lotties.loading(), lotties.noInternet(), lotties.error()])
}
