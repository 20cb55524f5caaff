import { type GestureResponderEvent, Platform } from 'react-native'

/** iPhones scroll a view once the finger has moved 10 points. */
const DRAG_REACH = 8

type Finger = Record<'startPageX' | 'startPageY' | 'currentPageX' | 'currentPageY', number> & {
  touchActive: boolean
}
/** The types of React Native lack the history. */
type ScrollEvent = GestureResponderEvent & { touchHistory: { touchBank: Finger[] } }

const isDragging = ({ touchActive, startPageX, startPageY, currentPageX, currentPageY }: Finger) =>
  touchActive && Math.hypot(currentPageX - startPageX, currentPageY - startPageY) > DRAG_REACH

/**
 * Props for a scroll view that scrolls automatically, or contains one that does. On iPhones, React Native 0.86
 * takes all scrolling under a finger for a drag, and then cancels the press.
 */
export const restingTouch =
  Platform.OS === 'ios'
    ? {
        onScrollShouldSetResponderCapture: (event: ScrollEvent) => {
          if (!event.touchHistory.touchBank.some(isDragging)) event.stopPropagation()
          return false
        },
      }
    : undefined
