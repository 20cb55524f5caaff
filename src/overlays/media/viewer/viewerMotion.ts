import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

// Gesture calculations of the viewer. Phones run them on the UI thread, browsers in pointer event handlers.

/** Pull distance at which the progress is 1. Releasing the page beyond it closes the viewer. */
export const DISTANCE_CLOSE_MODEL = 0.3 * deviceHeight
/** A pull may only start above this position, because the area below it is for system gestures. */
export const SAFE_AREA_START_PAN = 0.7 * deviceHeight
export const MINIMUM_SCALE = 0.6
const CLOSING_SPEED = 700
const PAGING_SPEED = 250
const MAXIMUM_ZOOM = 5
export const DOUBLE_TAP_ZOOM = 2.5

/** The scale is applied before the translation, so `x` and `y` are in scaled units. */
export type Pose = { scale: number; x: number; y: number }
export type Point = { x: number; y: number }
export type Drag = 'page' | 'pull' | 'move' | 'none'

export const AT_REST: Pose = { scale: 1, x: 0, y: 0 }

function limit(value: number, bound: number) {
  'worklet'
  return Math.max(-bound, Math.min(bound, value))
}

/** The first movement of a drag decides what it does. */
export function dragOf(dx: number, dy: number, startY: number, isZoomed: boolean): Drag {
  'worklet'
  if (isZoomed) return 'move'
  if (Math.abs(dy) <= Math.abs(dx)) return 'page'
  return startY > SAFE_AREA_START_PAN ? 'none' : 'pull'
}

/** 0 at the start, 1 at the full distance, negative above the start. */
export function pullProgress(dy: number) {
  'worklet'
  return Math.min(dy, DISTANCE_CLOSE_MODEL) / DISTANCE_CLOSE_MODEL
}

/** A pulled page shrinks and stays inside the window. */
export function pulledPose(dx: number, dy: number): Pose {
  'worklet'
  const scale = Math.max(Math.min(1 - pullProgress(dy), 1), MINIMUM_SCALE)
  const room = (1 - scale) / 2 / scale
  return { scale, x: limit(dx, deviceWidth * room), y: limit(dy, deviceHeight * room) }
}

export function closesOnRelease(dy: number, seconds: number) {
  'worklet'
  return dy > 0 && (dy >= DISTANCE_CLOSE_MODEL || dy / Math.max(seconds, 0.001) >= CLOSING_SPEED)
}

/** Zooms so that the point of the picture at `from` moves to `to`, both measured from the window's centre. */
export function zoomedPose(start: Pose, factor: number, from: Point, to: Point = from): Pose {
  'worklet'
  const scale = Math.max(0.7, Math.min(start.scale * factor, MAXIMUM_ZOOM))
  return {
    scale,
    x: to.x / scale - from.x / start.scale + start.x,
    y: to.y / scale - from.y / start.scale + start.y,
  }
}

/** The final pose after a zoom: no smaller than the window, and with no edge of the picture inside it. */
export function settledPose({ scale, x, y }: Pose, pictureHeight: number): Pose {
  'worklet'
  if (scale <= 1.02) return { scale: 1, x: 0, y: 0 }
  const beyond = (size: number, room: number) => Math.max(0, (size * scale - room) / 2 / scale)
  return {
    scale,
    x: limit(x, beyond(deviceWidth, deviceWidth)),
    y: limit(y, beyond(pictureHeight, deviceHeight)),
  }
}

/** The page on which a swipe ends. A quick swipe changes the page regardless of its distance. */
export function pageAfter(startOffset: number, offset: number, velocity: number, count: number) {
  'worklet'
  const start = Math.round(startOffset / deviceWidth)
  const isQuick = Math.abs(velocity) > PAGING_SPEED && Math.sign(velocity) === Math.sign(startOffset - offset)
  const page = isQuick ? start - Math.sign(velocity) : Math.round(offset / deviceWidth)
  return Math.max(0, Math.min(count - 1, page, start + 1))
}

export function limitOffset(offset: number, count: number) {
  'worklet'
  return Math.max(0, Math.min(offset, (count - 1) * deviceWidth))
}
