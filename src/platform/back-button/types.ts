/**
 * Calls the listener on each press of the back button, the latest listener first. If a listener returns true,
 * neither the other listeners nor the navigators handle the press. Returns the unsubscribe function.
 */
export type OnBackPress = (listener: () => boolean) => () => void
