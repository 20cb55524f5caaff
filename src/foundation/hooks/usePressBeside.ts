import { useState } from 'react'

/** Within this time a second tap belongs to the first one, whatever has come under the finger meanwhile. */
export const DOUBLE_TAP_MS = 300

/** For the ground beside a sheet or dialog: the second tap on what opened it must not close it again. */
export function usePressBeside(close: () => void) {
  const [openedAt] = useState(() => Date.now())
  return () => {
    if (Date.now() - openedAt >= DOUBLE_TAP_MS) close()
  }
}
