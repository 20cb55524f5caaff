import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { CONTROL_BAR_TOP } from './controlBarPlace'
import { BACKGROUND, BACKGROUND_PULLED } from './surfaceStyles'
import type { ViewerSurfaceProps } from './types'
import * as motion from './viewerMotion'

type Layers = Record<'root' | 'background' | 'strip' | 'controls', HTMLElement>
type Finger = motion.Point & { startX: number; startY: number }

const SETTLE = '280ms cubic-bezier(0.22, 1, 0.36, 1)'
const SLOP = 8
const DOUBLE_TAP_MS = 300

/**
 * Pointer, wheel and keyboard handling of the viewer. Changes the elements' styles directly, without a
 * re-render, so that gestures stay smooth.
 */
export function createPointerSurface(layers: Layers, props: () => ViewerSurfaceProps, initIndex: number) {
  const { root, background, strip, controls } = layers
  const fingers = new Map<number, Finger>()
  let index = initIndex
  let offset = initIndex * deviceWidth
  let pose = motion.AT_REST
  let drag: motion.Drag | undefined
  /** State at the start of the current gesture. Reset whenever a finger touches or leaves the screen. */
  let start = { offset, pose, x: 0, y: 0, time: 0, distance: 0 }
  let velocity = { x: 0, at: 0, time: 0 }
  let lastTap = { x: 0, y: 0, time: 0 }
  let isOver = false

  const page = () => strip.children[index] as HTMLElement
  const canZoom = () => props().pictureHeight(index) > 0
  const isZoomed = () => pose.scale > 1.02

  const move = (element: HTMLElement, transform: string, settles: boolean) => {
    element.style.transition = settles ? `transform ${SETTLE}` : 'none'
    element.style.transform = transform
  }
  const place = (next: motion.Pose, settles = false) => {
    pose = next
    move(page(), `scale(${pose.scale}) translate(${pose.x}px, ${pose.y}px)`, settles)
  }
  /** Hides the other pages from Tab and screen readers. A focused control there would scroll into view. */
  const hideOthers = () => {
    for (const [at, other] of [...strip.children].entries()) (other as HTMLElement).inert = at !== index
  }
  const scrollTo = (next: number, settles = false) => {
    offset = next
    move(strip, `translateX(${-offset}px)`, settles)
    const shown = Math.round(offset / deviceWidth)
    if (shown === index) return
    place(motion.AT_REST, true)
    index = shown
    hideOthers()
    props().onIndexChange(index)
  }
  const showPull = (progress: number) => {
    const level = Math.max(0, Math.min(progress, 1))
    for (const element of [background, controls]) {
      element.style.transition = progress ? 'none' : 'background-color 250ms, opacity 250ms'
    }
    background.style.backgroundColor = `color-mix(in srgb, ${BACKGROUND_PULLED} ${level * 100}%, ${BACKGROUND})`
    controls.style.opacity = String(1 - level)
  }

  const centre = () => {
    const all = [...fingers.values()]
    const x = all.reduce((sum, finger) => sum + finger.x, 0) / all.length
    const y = all.reduce((sum, finger) => sum + finger.y, 0) / all.length
    const [a, b] = all
    return { x, y, distance: b ? Math.hypot(a.x - b.x, a.y - b.y) : 0 }
  }
  const fromCentre = ({ x, y }: motion.Point) => ({ x: x - deviceWidth / 2, y: y - deviceHeight / 2 })
  const begin = (time: number) => {
    start = { offset, pose, time, ...centre() }
    velocity = { x: 0, at: start.x, time }
  }
  const settle = () => place(motion.settledPose(pose, props().pictureHeight(index)), true)

  const pointOf = (event: MouseEvent) => {
    const box = root.getBoundingClientRect()
    return { x: event.clientX - box.left, y: event.clientY - box.top }
  }

  function onDown(event: PointerEvent) {
    if (isOver || !page() || event.button > 0 || fingers.size >= 2 || controls.contains(event.target as Node))
      return
    const point = pointOf(event)
    if (!canZoom() && point.y > CONTROL_BAR_TOP) return
    if (fingers.size === 0) {
      // The strip may still be moving, so continue from its visible position.
      scrollTo(-new DOMMatrix(getComputedStyle(strip).transform).m41)
      drag = undefined
    } else if (drag && drag !== 'move') return // ignore a second finger during a swipe or pull
    fingers.set(event.pointerId, { ...point, startX: point.x, startY: point.y })
    if (fingers.size === 2) drag = canZoom() ? 'move' : 'none'
    begin(event.timeStamp)
  }

  function onMove(event: PointerEvent) {
    const finger = fingers.get(event.pointerId)
    if (!finger) return
    Object.assign(finger, pointOf(event))
    const now = centre()
    let [dx, dy] = [now.x - start.x, now.y - start.y]
    if (!drag) {
      if (Math.hypot(dx, dy) < SLOP) return
      drag = motion.dragOf(dx, dy, finger.startY, isZoomed())
      begin(event.timeStamp) // so that the page does not jump by the distance moved so far
      dx = dy = 0
    }
    if (!root.hasPointerCapture(event.pointerId)) root.setPointerCapture(event.pointerId)

    if (drag === 'page') {
      const elapsed = event.timeStamp - velocity.time
      if (elapsed > 8) {
        const speed = ((now.x - velocity.at) / elapsed) * 1000
        velocity = { x: 0.6 * speed + 0.4 * velocity.x, at: now.x, time: event.timeStamp }
      }
      scrollTo(motion.limitOffset(start.offset - dx, props().count))
    } else if (drag === 'pull') {
      place(motion.pulledPose(dx, dy))
      showPull(motion.pullProgress(dy))
    } else if (drag === 'move') {
      const factor = start.distance ? now.distance / start.distance : 1
      place(motion.zoomedPose(start.pose, factor, fromCentre(start), fromCentre(now)))
    }
  }

  function onUp(event: PointerEvent) {
    const finger = fingers.get(event.pointerId)
    if (!finger) return
    const last = centre()
    fingers.delete(event.pointerId)
    if (fingers.size) return begin(event.timeStamp) // the other finger of a pinch keeps moving the picture

    if (drag !== 'page') scrollTo(Math.round(offset / deviceWidth) * deviceWidth, true)
    if (drag === 'page') {
      const isStale = event.timeStamp - velocity.time > 100
      const next = motion.pageAfter(start.offset, offset, isStale ? 0 : velocity.x, props().count)
      scrollTo(next * deviceWidth, true)
    } else if (drag === 'pull') {
      const seconds = (event.timeStamp - start.time) / 1000
      if (event.type === 'pointerup' && motion.closesOnRelease(last.y - start.y, seconds)) {
        isOver = true
        props().onClose()
      } else {
        place(motion.AT_REST, true)
        showPull(0)
      }
    } else if (drag === 'move') settle()
    else if (!drag) tap(finger, event.timeStamp)
  }

  function tap(point: motion.Point, time: number) {
    const isDouble =
      time - lastTap.time < DOUBLE_TAP_MS && Math.hypot(point.x - lastTap.x, point.y - lastTap.y) < 40
    lastTap = { ...point, time: isDouble ? 0 : time }
    if (!isDouble || !canZoom()) return
    if (isZoomed()) return place(motion.AT_REST, true)
    const zoomed = motion.zoomedPose(pose, motion.DOUBLE_TAP_ZOOM, fromCentre(point))
    place(motion.settledPose(zoomed, props().pictureHeight(index)), true)
  }

  /** A mouse cannot pinch, so its wheel zooms, and so do two fingers on a track pad. */
  function onWheel(event: WheelEvent) {
    event.preventDefault()
    if (!canZoom() || fingers.size || isOver) return
    const factor = Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002))
    const zoomed = motion.zoomedPose(pose, factor, fromCentre(pointOf(event)))
    place(motion.settledPose(zoomed, props().pictureHeight(index)))
  }

  function onKeyDown({ key }: KeyboardEvent) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[key]
    if (!step || fingers.size || isOver) return
    scrollTo(Math.max(0, Math.min(index + step, props().count - 1)) * deviceWidth, true)
  }

  const noDrag = (event: Event) => event.preventDefault()
  const listeners: [string, (event: any) => void][] = [
    ['pointerdown', onDown],
    ['pointermove', onMove],
    ['pointerup', onUp],
    ['pointercancel', onUp],
    ['wheel', onWheel],
    ['dragstart', noDrag],
  ]
  for (const [name, listener] of listeners) root.addEventListener(name, listener, { passive: false })
  window.addEventListener('keydown', onKeyDown)
  hideOthers()
  scrollTo(offset)
  // On their own compositing layer the fading controls do not darken the screen below.
  controls.style.willChange = 'opacity'

  return {
    remove: () => {
      window.removeEventListener('keydown', onKeyDown)
      for (const [name, listener] of listeners) root.removeEventListener(name, listener)
    },
  }
}
