import type { PlayHaptic } from './types'

const patterns = {
  selection: 5,
  light: 10,
  medium: 20,
  heavy: 30,
  success: [10, 60, 20],
  warning: [20, 60, 20],
  error: [30, 60, 30],
}

export const playHaptic: PlayHaptic = (kind) => void navigator.vibrate?.(patterns[kind])
