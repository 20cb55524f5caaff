export type HapticKind = 'selection' | 'light' | 'medium' | 'heavy' | 'success' | 'warning' | 'error'

/** A short tap to feel; without effect where the device cannot. */
export type PlayHaptic = (kind: HapticKind) => void
