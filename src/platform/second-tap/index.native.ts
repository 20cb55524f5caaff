import type { TapGuard } from './types'

let latestTap = 0
let ignoredUntil = 0

export const tapGuard: TapGuard = {
  ignoreTaps: (ms) => {
    ignoredUntil = latestTap + ms
  },
  // The frame takes such a touch for itself, also from what lies in a modal.
  frameProps: {
    onStartShouldSetResponderCapture: () => Date.now() < ignoredUntil,
    onTouchEndCapture: () => {
      if (Date.now() >= ignoredUntil) latestTap = Date.now()
    },
  },
}
