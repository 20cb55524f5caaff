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

/** Whether a view stands like this without any motion. */
const isNatural = ({ opacity = 1, x = 0, y = 0, scale = 1, turn = 0 }: Pose) =>
  opacity === 1 && x === 0 && y === 0 && scale === 1 && turn === 0

/** The browser's own animation engine moves the element; no script runs while it does. */
export const moveElement = (
  element: HTMLElement,
  { from, to, duration, delay, easing = 'ease', repeat }: Motion,
) =>
  element.animate([keyframe(from), keyframe(to)], {
    duration,
    delay,
    easing: EASINGS[easing],
    // A pose that is held keeps a layer of its own for the view: in a list, one for each row.
    fill: isNatural(to) ? 'backwards' : 'both',
    iterations: repeat ? Number.POSITIVE_INFINITY : 1,
    direction: repeat === 'to-and-fro' ? 'alternate' : 'normal',
  })

/**
 * Plays an endless motion only while its element has a place on the page. Behind another tab or screen the browser
 * would go on working out each of its frames, and every touch in front would wait for that.
 */
export function playInSight(animation: Animation, element: HTMLElement) {
  const observer = new ResizeObserver(([{ contentRect }]) =>
    contentRect.width ? animation.play() : animation.pause(),
  )
  observer.observe(element)
  return () => observer.disconnect()
}
