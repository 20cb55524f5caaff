import { useContext, useEffect, useRef, useState } from 'react'
import Animated, {
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { BELOW_ALL, revealStep } from './revealStep'
import { revealStyles } from './revealStyles'
import type { RevealContainer as RevealContainerType } from './revealTypes'
import { StreamFollowContext } from './StreamFollowContext'

/** On phones the animation runs entirely on the UI thread. */
export const RevealContainer: RevealContainerType = (props) => {
  const { animate, startsLive, startsAtEnd, onUncovered, children } = props
  const follow = useContext(StreamFollowContext)
  const container = useAnimatedRef<Animated.View>()
  const [hasStartedLive] = useState(startsLive)
  const revealY = useSharedValue(startsAtEnd ? BELOW_ALL : 0)
  const isLive = useSharedValue(animate)
  const isFinished = useSharedValue(!startsLive)
  const isArriving = useRef(animate)
  isArriving.current = animate

  const finish = () => {
    // Otherwise it would run in each frame until the chat closes. Meanwhile, the answer may have continued.
    if (!isArriving.current) frames.setActive(false)
    onUncovered()
  }
  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    if (isFinished.value) return
    const place = measure(container)
    if (!place?.height) return
    revealY.value = revealStep(revealY.value, place.height, timeSincePreviousFrame)
    const isDone = !isLive.value && revealY.value >= place.height
    if (follow) {
      follow.isRevealing.value = !isDone
      follow.revealLinePageY.value = place.pageY + revealY.value
    }
    if (!isDone) return
    isFinished.value = true
    scheduleOnRN(finish)
  }, hasStartedLive)

  useEffect(() => {
    isLive.value = animate
    // An answer that continues after an approval decision is revealed from where it stopped.
    if (!animate || !hasStartedLive) return
    isFinished.value = false
    frames.setActive(true)
  }, [animate, hasStartedLive, isLive, isFinished, frames])

  useEffect(() => {
    if (!hasStartedLive && !animate) onUncovered()
  }, [hasStartedLive, animate, onUncovered])

  useEffect(
    () => () => {
      if (hasStartedLive && follow) follow.isRevealing.value = false
    },
    [hasStartedLive, follow],
  )

  const covering = useAnimatedStyle(() => ({
    opacity: isFinished.value ? 0 : 1,
    transform: [{ translateY: revealY.value }],
  }))

  return (
    <Animated.View ref={container} style={revealStyles.container} collapsable={false}>
      {children}
      {hasStartedLive ? <Animated.View style={[revealStyles.cover, covering]} /> : null}
    </Animated.View>
  )
}
