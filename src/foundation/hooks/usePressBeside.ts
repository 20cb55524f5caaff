import { useState } from 'react'

/** A second tap within this time belongs to a double tap, even if another element is under the finger. */
export const DOUBLE_TAP_MS = 300

/** How long a new element ignores taps, which may have been meant for what was there before. */
export const EARLY_TAP_MS = 800

/** For the backdrop of a sheet or dialog. Ignores the second tap of the double tap that opened it. */
export function usePressBeside(close: () => void) {
  const [openedAt] = useState(() => performance.now())
  return () => {
    if (performance.now() - openedAt >= DOUBLE_TAP_MS) close()
  }
}
