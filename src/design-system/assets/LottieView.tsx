import type { AnimationItem } from 'lottie-web'
import { useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { loadPlayer } from './lottiePlayer'
import type { LottieViewProps } from './lottieTypes'
import { useLottieDocument } from './useLottieDocument'

/** A vector animation of the registry `lotties`. Give it a size through `style`. */
export function LottieView(props: LottieViewProps) {
  const { source, colorFilters, speed = 1, loop = true, progress, style, testID, ref } = props
  const box = useRef<View>(null)
  const animation = useRef<AnimationItem>(undefined)
  const document = useLottieDocument(source, colorFilters)
  const latest = useRef(props)
  latest.current = props

  useEffect(() => {
    if (!document) return
    let isCurrent = true
    loadPlayer().then(
      (player) => {
        if (!isCurrent) return
        const now = latest.current
        const item = player.loadAnimation({
          container: box.current as unknown as Element,
          renderer: 'svg',
          loop: now.loop ?? true,
          autoplay: (now.autoPlay ?? true) && now.progress === undefined,
          // lottie-web mutates its animation data, and all views of an animation share one document.
          animationData: structuredClone(document),
        })
        item.setSpeed(now.speed ?? 1)
        if (now.progress !== undefined) item.goToAndStop(now.progress * (item.totalFrames - 1), true)
        item.addEventListener('complete', () => latest.current.onAnimationFinish?.())
        animation.current = item
      },
      () => {},
    )
    return () => {
      isCurrent = false
      animation.current?.destroy()
      animation.current = undefined
    }
  }, [document])

  useEffect(() => {
    animation.current?.setSpeed(speed)
  }, [speed])

  useEffect(() => {
    animation.current?.setLoop(loop)
  }, [loop])

  useEffect(() => {
    const item = animation.current
    if (item && progress !== undefined) item.goToAndStop(progress * (item.totalFrames - 1), true)
  }, [progress])

  useImperativeHandle(ref, () => ({
    play: () => {
      const item = animation.current
      if (!item) return
      const hasEnded = item.currentFrame >= item.totalFrames - 1
      if (hasEnded) item.goToAndPlay(0, true)
      else item.play()
    },
    pause: () => animation.current?.pause(),
    reset: () => animation.current?.goToAndStop(0, true),
  }))

  return <View ref={box} style={style} testID={testID} aria-hidden />
}
