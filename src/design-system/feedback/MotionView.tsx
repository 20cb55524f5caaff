import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { runAfterInteractions } from '@/platform/interactions'
import { moveElement, playInSight } from './browserMotion'
import type { Motion, MotionView as MotionViewType } from './motion'

/** Uses the Web Animations API, so that no script runs for each frame. */
export const MotionView: MotionViewType = ({
  motion,
  isPaused,
  waitsForInteractions,
  onEnd,
  style,
  children,
}) => {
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
    const wanted: Motion = JSON.parse(values)
    const element = view.current as unknown as HTMLElement
    const next = moveElement(element, wanted)
    next.onfinish = () => whenDone.current?.()
    animation.current?.cancel()
    animation.current = next
    let stop = () => {}
    const play = () => {
      if (wanted.repeat) stop = playInSight(next, element)
      else next.play()
    }
    if (!waitsForInteractions) {
      play()
      return () => stop()
    }
    next.pause()
    const start = runAfterInteractions(play)
    return () => {
      start.cancel()
      stop()
    }
  }, [values, isPaused, waitsForInteractions])

  useLayoutEffect(() => () => animation.current?.cancel(), [])

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  )
}
