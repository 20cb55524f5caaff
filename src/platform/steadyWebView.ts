/** Keeps Android from ending the app when a screen is left while it still moves, as web views in it are drawn apart. */
export const STEADY = { opacity: 0.99, overflow: 'hidden' } as const
