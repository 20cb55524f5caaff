import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

// How the viewer answers fingers. The phone runs these on the thread that draws, the browser from its pointer
// events; both place a page by the same pose.

/** Pull distance of full progress; released beyond it the viewer closes. */
export const DISTANCE_CLOSE_MODEL = 0.3 * deviceHeight
/** A pull may only start above this height: lower down belongs to the system's own gestures. */
export const SAFE_AREA_START_PAN = 0.7 * deviceHeight
export const MINIMUM_SCALE = 0.6
const CLOSING_SPEED = 700
const PAGING_SPEED = 250
const MAXIMUM_ZOOM = 5
export const DOUBLE_TAP_ZOOM = 2.5

/** Scale first, then the translations, which therefore count in scaled units. */
export type Pose = { scale: number; x: number; y: number }
export type Point = { x: number; y: number }
export type Drag = 'page' | 'pull' | 'move' | 'none'

export const AT_REST: Pose = { scale: 1, x: 0, y: 0 }

function limit(value: number, bound: number) {
  'worklet'
  return Math.max(-bound, Math.min(bound, value))
}

/** What a drag does is settled by its first movement. */
export function dragOf(dx: number, dy: number, startY: number, isZoomed: boolean): Drag {
  'worklet'
  if (isZoomed) return 'move'
  if (Math.abs(dy) <= Math.abs(dx)) return 'page'
  return startY > SAFE_AREA_START_PAN ? 'none' : 'pull'
}

/** 0 at rest, 1 at full distance, negative above the start. */
export function pullProgress(dy: number) {
  'worklet'
  return Math.min(dy, DISTANCE_CLOSE_MODEL) / DISTANCE_CLOSE_MODEL
}

/** The page shrinks under the finger and never leaves the window. */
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

/** Zooms so that what lies under `from` comes to lie under `to`, both measured from the window's centre. */
export function zoomedPose(start: Pose, factor: number, from: Point, to: Point = from): Pose {
  'worklet'
  const scale = Math.max(0.7, Math.min(start.scale * factor, MAXIMUM_ZOOM))
  return {
    scale,
    x: to.x / scale - from.x / start.scale + start.x,
    y: to.y / scale - from.y / start.scale + start.y,
  }
}

/** Where a zoomed page comes to rest: no smaller than the window, no edge of the picture inside it. */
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

/** The page a swipe ends on: a quick one needs no distance. */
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
