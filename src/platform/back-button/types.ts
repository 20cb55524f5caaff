/**
 * Hears each press of the back button, the latest listener first. A listener that returns true keeps the press from
 * the others and from the screens. Returns the way out.
 */
export type OnBackPress = (listener: () => boolean) => () => void
