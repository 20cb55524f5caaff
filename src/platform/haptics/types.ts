export type HapticKind = 'selection' | 'light' | 'medium' | 'heavy' | 'success' | 'warning' | 'error'

/** Plays a short vibration. Does nothing on devices that cannot vibrate. */
export type PlayHaptic = (kind: HapticKind) => void
