import { useState } from 'react'

/** Within this time a second tap belongs to the first one, whatever has come under the finger meanwhile. */
export const DOUBLE_TAP_MS = 300

/** How long something that can appear under a finger ignores taps: they were aimed at what was there before. */
export const EARLY_TAP_MS = 800

/** For the ground beside a sheet or dialog: the second tap on what opened it must not close it again. */
export function usePressBeside(close: () => void) {
  const [openedAt] = useState(() => performance.now())
  return () => {
    if (performance.now() - openedAt >= DOUBLE_TAP_MS) close()
  }
}
