import { useContext, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { BELOW_ALL, revealStep } from './revealStep'
import { revealStyles } from './revealStyles'
import type { RevealContainer as RevealContainerType } from './revealTypes'
import { StreamFollowContext } from './StreamFollowContext'

/** Reveals an answer from top to bottom while it streams in. Answers from the history are shown at once. */
export const RevealContainer: RevealContainerType = (props) => {
  const { animate, startsLive, startsAtEnd, children } = props
  const follow = useContext(StreamFollowContext)
  const container = useRef<View>(null)
  const cover = useRef<View>(null)
  const latest = useRef(props)
  latest.current = props
  const [hasStartedLive] = useState(startsLive)
  const state = useRef({ revealY: startsAtEnd ? BELOW_ALL : 0, isFinished: !startsLive }).current

  useEffect(() => {
    if (!hasStartedLive) {
      if (!animate) latest.current.onUncovered()
      return
    }
    // An answer that continues after an approval decision is revealed from where it stopped.
    if (animate) state.isFinished = false
    if (state.isFinished) return
    const element = container.current as unknown as HTMLElement
    const { style } = cover.current as unknown as HTMLElement
    let before: number | null = null
    let frame = 0
    const step = (now: number) => {
      frame = requestAnimationFrame(step)
      const { top, height } = element.getBoundingClientRect()
      // The height is 0 while another screen covers this one.
      if (!height) return
      state.revealY = revealStep(state.revealY, height, before && now - before)
      before = now
      state.isFinished = !animate && state.revealY >= height
      style.transform = `translateY(${state.revealY}px)`
      style.opacity = state.isFinished ? '0' : '1'
      if (follow) {
        follow.isRevealing.value = !state.isFinished
        follow.revealLinePageY.value = top + state.revealY
      }
      if (!state.isFinished) return
      cancelAnimationFrame(frame)
      latest.current.onUncovered()
    }
    frame = requestAnimationFrame(step)
    return () => cancelAnimationFrame(frame)
  }, [hasStartedLive, animate, follow, state])

  useEffect(
    () => () => {
      if (hasStartedLive && follow) follow.isRevealing.value = false
    },
    [hasStartedLive, follow],
  )

  if (!hasStartedLive) return <View style={revealStyles.container}>{children}</View>
  return (
    <View ref={container} style={revealStyles.container}>
      {children}
      <View ref={cover} style={revealStyles.cover} />
    </View>
  )
}
