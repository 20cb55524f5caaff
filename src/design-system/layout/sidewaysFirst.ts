import { PanResponder } from 'react-native'

/** Distance in points after which the tab view would claim the gesture. */
const MOVED = 12

function isInSidewaysScroller(target: unknown) {
  for (let element = target as Element | null; element; element = element.parentElement) {
    const isWider = element.scrollWidth > element.clientWidth
    if (isWider && ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)) return true
  }
  return false
}

const isMouse = (event: unknown) => (event as Event).type === 'mousemove'

/**
 * Handlers for a view around swipeable tabs: swiping a horizontal scroll view inside a tab must not change
 * the tab, and neither must a drag with the mouse, because the browser sends a click after it. They claim the
 * gesture before the tab view does, while the browser scrolls the content.
 */
export const sidewaysFirst = PanResponder.create({
  onMoveShouldSetPanResponderCapture: ({ nativeEvent }, { dx }) =>
    Math.abs(dx) >= MOVED && (isMouse(nativeEvent) || isInSidewaysScroller(nativeEvent.target)),
}).panHandlers
