import { PanResponder } from 'react-native'

/** From here on the tabs would take the move. */
const MOVED = 12

function isInSidewaysScroller(target: unknown) {
  for (let element = target as Element | null; element; element = element.parentElement) {
    const isWider = element.scrollWidth > element.clientWidth
    if (isWider && ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)) return true
  }
  return false
}

/**
 * Goes around tabs that can be swiped: a finger that moves a strip inside of them sideways must not change the tab. The
 * move is taken from the tabs, while the browser scrolls the strip.
 */
export const sidewaysFirst = PanResponder.create({
  onMoveShouldSetPanResponderCapture: ({ nativeEvent }, { dx }) =>
    Math.abs(dx) >= MOVED && isInSidewaysScroller(nativeEvent.target),
}).panHandlers
