import type { TapGuard } from './types'

let latestTap = -Infinity
let ignoredUntil = -Infinity

const isIgnoring = () => performance.now() < ignoredUntil

export const tapGuard: TapGuard = {
  ignoreTaps: (ms, since = latestTap) => {
    ignoredUntil = Math.max(ignoredUntil, since + ms)
  },
  isIgnoring,
  // The root view captures an ignored touch, also one that starts in a modal.
  frameProps: {
    onStartShouldSetResponderCapture: isIgnoring,
    onTouchEndCapture: () => {
      if (!isIgnoring()) latestTap = performance.now()
    },
  },
}
