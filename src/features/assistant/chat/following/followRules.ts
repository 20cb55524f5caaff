import type { Box, StreamFollow } from '../../answer/StreamFollowContext'

// The rules that keep a growing answer in view. On phones they run on the UI thread with shared values, in a
// browser with plain objects. The "reveal line" is the lower edge of the revealed part of the answer. A "page
// y" is a position in the window, an offset is a scroll position in the list.

export type FollowValues = StreamFollow & {
  scrollY: Box<number>
  /** The reveal line's position in the window at the current offset. */
  revealLineY: Box<number>
  /** The position in the window at which following keeps the reveal line. */
  followLinePageY: Box<number>
  isFollowing: Box<boolean>
  isDragging: Box<boolean>
  /** The offset that following last scrolled to. 0 if it has not scrolled yet. */
  lastFollowOffset: Box<number>
  listContentHeight: Box<number>
  listViewportHeight: Box<number>
  /** Keeps the list at its end while the content grows. */
  pinToBottom: Box<boolean>
  pinAnimated: Box<boolean>
  resumeCheckScrollY: Box<number>
  /** The answer is fully revealed, but the buttons below it have no height yet. */
  awaitsRest: Box<boolean>
}

export const initialFollowValues = {
  revealLinePageY: 0,
  isRevealing: false,
  scrollY: 0,
  revealLineY: 0,
  followLinePageY: 0,
  isFollowing: true,
  isDragging: false,
  lastFollowOffset: 0,
  listContentHeight: 0,
  listViewportHeight: 0,
  pinToBottom: false,
  pinAnimated: false,
  resumeCheckScrollY: 0,
  awaitsRest: false,
}

export type ScrollTo = (offset: number, animated: boolean) => void
export type ScrollEvent = {
  contentOffset: { y: number }
  layoutMeasurement: { height: number }
  contentSize: { height: number }
  velocity?: { y: number }
}

export const FOLLOW_BOTTOM_GAP = 16
export const FOLLOW_RESUME_THRESHOLD = 80
const DEAD_BAND = 0.5
const SLOW_RELEASE = 0.1

/** Call when the reveal line or the offset has changed. */
export function trackReveal(
  values: FollowValues,
  list: { pageY: number; height: number } | null,
  contentTop: { pageY: number } | null,
  scrollTo: ScrollTo,
) {
  'worklet'
  if (!values.isRevealing.value || !list || !contentTop) return
  const contentY = values.revealLinePageY.value - contentTop.pageY
  values.revealLineY.value = list.pageY + contentY - values.scrollY.value
  values.followLinePageY.value = list.pageY + list.height - FOLLOW_BOTTOM_GAP
  if (!values.isFollowing.value || values.isDragging.value) return
  const overshoot = values.revealLineY.value - values.followLinePageY.value
  if (overshoot <= DEAD_BAND) return
  // The reported offset may lag behind the last scroll, which must not be undone.
  const target = Math.max(values.scrollY.value, values.lastFollowOffset.value) + overshoot
  values.lastFollowOffset.value = target
  scrollTo(target, false)
}

export function measureScroll(values: FollowValues, event: ScrollEvent) {
  'worklet'
  values.listContentHeight.value = event.contentSize.height
  values.listViewportHeight.value = event.layoutMeasurement.height
}

/** Touching the list stops all automatic scrolling. */
export function beginDrag(values: FollowValues, event: ScrollEvent) {
  'worklet'
  measureScroll(values, event)
  values.isDragging.value = true
  values.isFollowing.value = false
  values.pinToBottom.value = false
  values.lastFollowOffset.value = 0
}

export function endDrag(values: FollowValues, event: ScrollEvent) {
  'worklet'
  measureScroll(values, event)
  values.isDragging.value = false
  const { contentOffset, layoutMeasurement, contentSize, velocity } = event
  const isNearBottom = values.isRevealing.value
    ? values.revealLineY.value - values.followLinePageY.value <= FOLLOW_RESUME_THRESHOLD
    : contentOffset.y + layoutMeasurement.height >= contentSize.height - FOLLOW_RESUME_THRESHOLD
  if (Math.abs(velocity?.y ?? 0) < SLOW_RELEASE && isNearBottom) values.isFollowing.value = true
}

/**
 * Call when the reveal line or the follow line has moved. Resumes following when the user has scrolled back
 * near the reveal line.
 */
export function checkResume(values: FollowValues) {
  'worklet'
  const isMovingUp = values.scrollY.value < values.resumeCheckScrollY.value - DEAD_BAND
  values.resumeCheckScrollY.value = values.scrollY.value
  if (!values.isRevealing.value || values.isFollowing.value || values.isDragging.value || isMovingUp) return
  if (values.revealLineY.value - values.followLinePageY.value > FOLLOW_RESUME_THRESHOLD) return
  values.isFollowing.value = true
  values.lastFollowOffset.value = 0
}

/**
 * Call when the answer is fully revealed. If the list has followed the answer, scrolls on to the buttons
 * below it.
 */
export function endReveal(values: FollowValues, scrollTo: ScrollTo) {
  'worklet'
  if (!values.isFollowing.value || values.isDragging.value) return
  const end = values.listContentHeight.value - values.listViewportHeight.value
  const rest = end - values.scrollY.value
  // The list can be a few pixels short of its end when the answer is complete.
  values.awaitsRest.value = rest <= FOLLOW_BOTTOM_GAP
  if (rest > DEAD_BAND && rest <= FOLLOW_RESUME_THRESHOLD) scrollTo(end, true)
}

/** Call when the maximum offset has changed. */
export function keepPinned(
  values: FollowValues,
  end: number,
  previousEnd: number | null,
  scrollTo: ScrollTo,
) {
  'worklet'
  if (values.awaitsRest.value && end !== previousEnd) {
    if (!values.isRevealing.value) endReveal(values, scrollTo)
    values.awaitsRest.value = false
  }
  if (!values.pinToBottom.value || values.isDragging.value) return
  if (values.isRevealing.value) {
    values.pinToBottom.value = false
    return
  }
  if (end !== previousEnd && end > 0) scrollTo(end, values.pinAnimated.value)
}

export function isAwayFromEnd(values: FollowValues) {
  'worklet'
  return values.isRevealing.value
    ? !values.isFollowing.value
    : values.scrollY.value + values.listViewportHeight.value <
        values.listContentHeight.value - FOLLOW_RESUME_THRESHOLD
}

/** Scrolls to the end of the list, or to the reveal line of a running answer. */
export function returnToEnd(values: FollowValues, scrollTo: ScrollTo) {
  'worklet'
  values.isDragging.value = false
  if (values.isRevealing.value) {
    const overshoot = values.revealLineY.value - values.followLinePageY.value
    const target = values.scrollY.value + Math.max(0, overshoot)
    values.lastFollowOffset.value = target
    values.isFollowing.value = true
    scrollTo(target, false)
    return
  }
  const viewport = values.listViewportHeight.value
  const end = Math.max(0, values.listContentHeight.value - viewport)
  values.pinToBottom.value = true
  values.pinAnimated.value = true
  // From far away, jumps close to the end and animates only the last screen height.
  if (values.scrollY.value < end - viewport) scrollTo(end - viewport, false)
  scrollTo(end, true)
}

/**
 * Call after a far jump. Rows may turn out smaller than the list estimated, which leaves the reveal line too
 * high.
 */
export function settleOnLine(values: FollowValues, scrollTo: ScrollTo) {
  'worklet'
  if (!values.isRevealing.value || !values.isFollowing.value || values.isDragging.value) return
  const room = values.followLinePageY.value - values.revealLineY.value
  if (room <= DEAD_BAND) return
  values.lastFollowOffset.value = 0
  scrollTo(Math.max(0, values.scrollY.value - room), false)
}

/** The time in which the list measures its rows after a far jump, in milliseconds. */
export const JUMP_SETTLED_MS = 100
