type Insets = { top: number; bottom: number; left: number; right: number }

// The design system's spacings S and L, which this layer cannot import.
const SPACING_S = 10
const SPACING_L = 16

export function customInset(platform: 'ios' | 'android', safeAreaInsets: Insets) {
  const { top, bottom } = safeAreaInsets
  const adjusted =
    platform === 'ios'
      ? { top: Math.max(top, 24), bottom: Math.min(bottom, 20) + SPACING_S }
      : { top: top + SPACING_S, bottom: Math.max(bottom, SPACING_S) }
  return {
    ...adjusted,
    safeAreaInsets,
    /** Footers that move with the keyboard add a bottom padding of the keyboard's height minus this value. */
    keyboardExcludeInset: Math.max(adjusted.bottom - SPACING_L, 0),
  }
}
