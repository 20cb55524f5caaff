import { HOLD_MS, SLOP } from '../../reactionBarTypes'

type Press = {
  pointer: number
  x: number
  y: number
  time: number
  timer: ReturnType<typeof setTimeout>
  isHeld: boolean
  hasMoved: boolean
}

type Listener = {
  onTap: () => void
  onHold: () => void
  /**
   * The finger moves after a long press. `x` is its position, `translationY` the vertical distance from the
   * start.
   */
  onSlide: (x: number, translationY: number) => void
  /** The long press ends, because the finger was lifted or the system has cancelled the gesture. */
  onRelease: (isLifted: boolean) => void
}

/**
 * Distinguishes a tap from a long press, and then follows the finger or the mouse. A finger that moves before
 * the long press scrolls the page. After it, nothing scrolls.
 */
export function followHold(button: HTMLElement, on: Listener) {
  let press: Press | undefined
  let wasTap = false

  const stop = () => {
    clearTimeout(press?.timer)
    press = undefined
  }

  const onDown = (event: PointerEvent) => {
    if (press || !event.isPrimary || event.button) return
    button.setPointerCapture(event.pointerId)
    wasTap = false
    const held: Press = {
      pointer: event.pointerId,
      x: event.clientX,
      y: event.clientY,
      time: event.timeStamp,
      isHeld: false,
      hasMoved: false,
      timer: setTimeout(() => {
        held.isHeld = true
        on.onHold()
      }, HOLD_MS),
    }
    press = held
  }

  const onMove = (event: PointerEvent) => {
    if (event.pointerId !== press?.pointer) return
    const y = event.clientY - press.y
    press.hasMoved ||= Math.hypot(event.clientX - press.x, y) > SLOP
    if (!press.hasMoved) return
    if (press.isHeld) on.onSlide(event.clientX, y)
    else if (event.pointerType !== 'mouse') stop()
  }

  const onUp = (event: PointerEvent) => {
    if (event.pointerId !== press?.pointer) return
    const { isHeld, hasMoved, time } = press
    stop()
    // Compares the times of the events, because on a busy page the timer may fire late.
    const isShort = event.timeStamp - time < HOLD_MS
    const isLifted = event.type === 'pointerup'
    wasTap = isLifted && isShort && !hasMoved
    if (isHeld) on.onRelease(isLifted && !isShort)
  }

  const onClick = (event: MouseEvent) => {
    // Screen readers send a click without pointer events.
    if (wasTap || !event.detail) on.onTap()
    wasTap = false
  }
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.repeat || (event.key !== 'Enter' && event.key !== ' ')) return
    event.preventDefault()
    on.onTap()
  }
  const keepStill = (event: Event) => {
    if (!press?.isHeld) return
    if (event.cancelable) event.preventDefault()
    event.stopPropagation()
  }
  const noMenu = (event: Event) => {
    if (press) event.preventDefault()
  }

  const listeners: [string, (event: any) => void][] = [
    ['pointerdown', onDown],
    ['pointermove', onMove],
    ['pointerup', onUp],
    ['pointercancel', onUp],
    ['click', onClick],
    ['keydown', onKeyDown],
    ['touchmove', keepStill],
    ['contextmenu', noMenu],
  ]
  for (const [name, listener] of listeners) button.addEventListener(name, listener, { passive: false })
  return () => {
    stop()
    for (const [name, listener] of listeners) button.removeEventListener(name, listener)
  }
}
