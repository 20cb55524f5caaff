import { useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import { runAfterInteractions } from '@/platform/interactions'
import type { Motion, MotionView as MotionViewType, Pose } from './motion'

const EASINGS = { linear: Easing.linear, ease: Easing.inOut(Easing.quad) }

function animate(progress: Animated.Value, { duration, easing = 'ease', repeat }: Motion) {
  const to = (toValue: number) =>
    Animated.timing(progress, {
      toValue,
      duration,
      easing: EASINGS[easing],
      useNativeDriver: true,
      // A repeating animation would otherwise block `runAfterInteractions` for good.
      isInteraction: false,
    })
  if (!repeat) return to(1)
  return Animated.loop(repeat === 'again' ? to(1) : Animated.sequence([to(1), to(0)]))
}

export const MotionView: MotionViewType = ({
  motion,
  isPaused,
  waitsForInteractions,
  onEnd,
  style,
  children,
}) => {
  const progress = useRef(new Animated.Value(0)).current
  const whenDone = useRef(onEnd)
  whenDone.current = onEnd
  const values = JSON.stringify(motion)

  useEffect(() => {
    if (isPaused) return
    const wanted: Motion = JSON.parse(values)
    progress.setValue(0)
    let timer: ReturnType<typeof setTimeout> | undefined
    const start = () => animate(progress, wanted).start(({ finished }) => finished && whenDone.current?.())
    const begin = () => {
      if (wanted.delay) timer = setTimeout(start, wanted.delay)
      else start()
    }
    const waiting = waitsForInteractions ? runAfterInteractions(begin) : undefined
    if (!waiting) begin()
    return () => {
      waiting?.cancel()
      clearTimeout(timer)
      progress.stopAnimation()
    }
  }, [progress, values, isPaused, waitsForInteractions])

  const { from, to } = motion
  const between = (pose: keyof Pose, rest: number, unit = '') => {
    if (from[pose] === undefined && to[pose] === undefined) return undefined
    const range = [from[pose] ?? rest, to[pose] ?? rest]
    return progress.interpolate({
      inputRange: [0, 1],
      outputRange: unit ? range.map((value) => `${value}${unit}`) : range,
    })
  }
  const translateX = between('x', 0)
  const translateY = between('y', 0)
  const scale = between('scale', 1)
  const rotate = between('turn', 0, 'deg')

  return (
    <Animated.View
      // Only for endless animations, whose views are small. Android ends the app if it cannot create a texture,
      // for example for a very long comment.
      renderToHardwareTextureAndroid={Boolean(motion.repeat)}
      shouldRasterizeIOS={Boolean(translateX || translateY)}
      style={[
        style,
        {
          opacity: between('opacity', 1),
          transform: [
            translateX && { translateX },
            translateY && { translateY },
            scale && { scale },
            rotate && { rotate },
          ].filter((step) => step !== undefined) as [],
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}
