import { useMemo, useRef } from 'react'
import { type Animated, PanResponder, Platform } from 'react-native'

/** How far above and below the handle a drag may start, in pixels. */
const SLOP = { above: 20, below: 30 }
const FRICTION_CLOSE = 0.35
/** How far a press may move, in pixels. Browsers do not report the small movements of a finger, phones do. */
const SLOPPY_TAP = Platform.OS === 'web' ? 3 : 8

type Sheet = {
  enabled: boolean
  handleHeight: number
  /** Height of the visible content without the handle. */
  contentHeight: () => number
  /** Distance from the top of the window to the handle while the sheet is fully open. */
  handleTop: () => number
  onClose: () => void
  onStay: () => void
}

/**
 * Drag gesture of the handle: the body follows the finger downwards, and closes if it was pulled far enough.
 * Put the handlers on a view around the whole sheet, so that a header button beside the handle can still be
 * pressed, while a drag that starts on the button moves the sheet.
 */
export function useSheetDrag(offset: Animated.Value, sheet: Sheet) {
  const latest = useRef(sheet)
  latest.current = sheet

  return useMemo(() => {
    let now = 0
    let start = 0
    offset.addListener(({ value }) => {
      now = value
    })
    const release = () => {
      const { contentHeight, onClose, onStay } = latest.current
      if (now / contentHeight() > FRICTION_CLOSE) onClose()
      else onStay()
    }
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy, moveY }) => {
        const { enabled, handleHeight, handleTop } = latest.current
        const fromHandle = moveY - dy - handleTop() - now
        return (
          enabled &&
          Math.abs(dy) > SLOPPY_TAP &&
          Math.abs(dy) > Math.abs(dx) &&
          fromHandle > -SLOP.above &&
          fromHandle < handleHeight + SLOP.below
        )
      },
      onPanResponderGrant: () => {
        offset.stopAnimation()
        start = now
      },
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(start + dy, 0)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    }).panHandlers
  }, [offset])
}
