import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { runAfterInteractions } from '@/platform/interactions'
import type { MotionView as MotionViewType, Pose } from './motion'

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

/** The browser's own animation engine moves the view; no script runs while it does. */
export const MotionView: MotionViewType = ({ motion, isPaused, waitsForRest, onEnd, style, children }) => {
  const view = useRef<View>(null)
  const animation = useRef<Animation>(undefined)
  const whenDone = useRef(onEnd)
  whenDone.current = onEnd
  const values = JSON.stringify(motion)

  useLayoutEffect(() => {
    if (isPaused) {
      animation.current?.pause()
      return
    }
    const { from, to, duration, delay, easing = 'ease', repeat }: typeof motion = JSON.parse(values)
    const element = view.current as unknown as HTMLElement
    const next = element.animate([keyframe(from), keyframe(to)], {
      duration,
      delay,
      easing: EASINGS[easing],
      // A pose that is held keeps a layer of its own for the view: in a list, one for each row.
      fill: isNatural(to) ? 'backwards' : 'both',
      iterations: repeat ? Number.POSITIVE_INFINITY : 1,
      direction: repeat === 'to-and-fro' ? 'alternate' : 'normal',
    })
    next.onfinish = () => whenDone.current?.()
    animation.current?.cancel()
    animation.current = next
    if (!waitsForRest) return
    next.pause()
    return runAfterInteractions(() => next.play()).cancel
  }, [values, isPaused, waitsForRest])

  useLayoutEffect(() => () => animation.current?.cancel(), [])

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  )
}
