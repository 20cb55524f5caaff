import type { Motion, Pose } from './motion'

const EASINGS = { linear: 'linear', ease: 'cubic-bezier(0.455, 0.03, 0.515, 0.955)' }

const keyframe = ({ opacity, x, y, scale, turn }: Pose): Keyframe => {
  const transform = [
    x !== undefined && `translateX(${x}px)`,
    y !== undefined && `translateY(${y}px)`,
    scale !== undefined && `scale(${scale})`,
    turn !== undefined && `rotate(${turn}deg)`,
  ].filter(Boolean)
  return {
    ...(opacity !== undefined && { opacity }),
    ...(transform.length > 0 && { transform: transform.join(' ') }),
  }
}

/** Whether the pose equals a view's appearance without an animation. */
const isNatural = ({ opacity = 1, x = 0, y = 0, scale = 1, turn = 0 }: Pose) =>
  opacity === 1 && x === 0 && y === 0 && scale === 1 && turn === 0

/** Uses the Web Animations API, so that no script runs for each frame. */
export const moveElement = (
  element: HTMLElement,
  { from, to, duration, delay, easing = 'ease', repeat }: Motion,
) =>
  element.animate([keyframe(from), keyframe(to)], {
    duration,
    delay,
    easing: EASINGS[easing],
    // Holding the final pose costs a compositor layer for each element, for example for each row of a list.
    fill: isNatural(to) ? 'backwards' : 'both',
    iterations: repeat ? Number.POSITIVE_INFINITY : 1,
    direction: repeat === 'to-and-fro' ? 'alternate' : 'normal',
  })

/**
 * Plays a repeating animation only while its element has a width. On a hidden tab or screen the browser would
 * go on computing every frame, which delays touches on the visible screen.
 */
export function playInSight(animation: Animation, element: HTMLElement) {
  const observer = new ResizeObserver(([{ contentRect }]) =>
    contentRect.width ? animation.play() : animation.pause(),
  )
  observer.observe(element)
  return () => observer.disconnect()
}
