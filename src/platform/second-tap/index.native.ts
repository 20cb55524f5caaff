import type { TapGuard } from './types'

let latestTap = -Infinity
let ignoredUntil = -Infinity

export const tapGuard: TapGuard = {
  ignoreTaps: (ms, since = latestTap) => {
    ignoredUntil = Math.max(ignoredUntil, since + ms)
  },
  // The root view captures an ignored touch, also one that starts in a modal.
  frameProps: {
    onStartShouldSetResponderCapture: () => performance.now() < ignoredUntil,
    onTouchEndCapture: () => {
      if (performance.now() >= ignoredUntil) latestTap = performance.now()
    },
  },
}
