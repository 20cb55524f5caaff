import { type ReactNode, useEffect } from 'react'
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { CONTROL_BAR_TOP } from './controlBarPlace'
import { BACKGROUND, BACKGROUND_PULLED, layers } from './surfaceStyles'
import type { ViewerSurface as ViewerSurfaceType } from './types'
import * as motion from './viewerMotion'

const GLIDE = { duration: 280, easing: Easing.out(Easing.cubic) }
const fromCentre = (x: number, y: number) => {
  'worklet'
  return { x: x - deviceWidth / 2, y: y - deviceHeight / 2 }
}

type Place = {
  index: number
  active: SharedValue<number>
  pose: SharedValue<motion.Pose>
  children: ReactNode
}

function Page({ index, active, pose, children }: Place) {
  const style = useAnimatedStyle(() => {
    const { scale, x, y } = active.value === index ? pose.value : motion.AT_REST
    return { transform: [{ scale }, { translateX: x }, { translateY: y }] }
  })
  return <Animated.View style={[layers.page, { left: index * deviceWidth }, style]}>{children}</Animated.View>
}

/** On phones all gestures run on the UI thread. */
export const ViewerSurface: ViewerSurfaceType = (props) => {
  const { count, initIndex, pictureHeight, isClosing, onClosed, onClose, onIndexChange } = props
  const offset = useSharedValue(initIndex * deviceWidth)
  const active = useSharedValue(initIndex)
  const pose = useSharedValue(motion.AT_REST)
  const poseAtStart = useSharedValue(motion.AT_REST)
  const swipeDownValue = useSharedValue(0)
  const presence = useSharedValue(0)
  const height = useSharedValue(pictureHeight(initIndex))
  const drag = useSharedValue<motion.Drag>('none')
  const start = useSharedValue({ x: 0, y: 0, offset: 0, time: 0 })

  useEffect(() => {
    presence.value = withTiming(isClosing ? 0 : 1, { duration: 180 }, (hasEnded) => {
      if (hasEnded && isClosing) scheduleOnRN(onClosed)
    })
  }, [isClosing, onClosed, presence])

  // Called at the start of each gesture, because a picture's size may only become known while it is shown.
  const measure = (page: number) => {
    height.value = pictureHeight(page)
  }
  const showPage = (page: number) => {
    measure(page)
    onIndexChange(page)
  }

  useAnimatedReaction(
    () => Math.round(offset.value / deviceWidth),
    (page, previous) => {
      if (previous === null || page === previous) return
      pose.value = motion.AT_REST
      active.value = page
      scheduleOnRN(showPage, page)
    },
  )

  const settle = (next: motion.Pose) => {
    'worklet'
    pose.value = withSpring(next, { overshootClamping: true })
  }

  const pan = Gesture.Pan()
    .maxPointers(1)
    .minDistance(8)
    .onTouchesDown((event, manager) => {
      const isOnBar = !height.value && event.allTouches[0].absoluteY > CONTROL_BAR_TOP
      if (isOnBar) manager.fail()
    })
    .onBegin(() => scheduleOnRN(measure, active.value))
    .onStart((event) => {
      const startY = event.absoluteY - event.translationY
      drag.value = motion.dragOf(event.translationX, event.translationY, startY, pose.value.scale > 1.02)
      start.value = { x: event.absoluteX, y: event.absoluteY, offset: offset.value, time: Date.now() }
      poseAtStart.value = pose.value
    })
    .onUpdate((event) => {
      const dx = event.absoluteX - start.value.x
      const dy = event.absoluteY - start.value.y
      if (drag.value === 'page') offset.value = motion.limitOffset(start.value.offset - dx, count)
      else if (drag.value === 'pull') {
        pose.value = motion.pulledPose(dx, dy)
        swipeDownValue.value = motion.pullProgress(dy)
      } else if (drag.value === 'move') {
        pose.value = motion.zoomedPose(poseAtStart.value, 1, { x: 0, y: 0 }, { x: dx, y: dy })
      }
    })
    .onEnd((event, hasSucceeded) => {
      const dy = event.absoluteY - start.value.y
      if (drag.value === 'page') {
        const page = motion.pageAfter(start.value.offset, offset.value, event.velocityX, count)
        offset.value = withTiming(page * deviceWidth, GLIDE)
      } else if (drag.value === 'move') settle(motion.settledPose(pose.value, height.value))
      else if (drag.value === 'pull') {
        if (hasSucceeded && motion.closesOnRelease(dy, (Date.now() - start.value.time) / 1000)) {
          scheduleOnRN(onClose)
          return
        }
        settle(motion.AT_REST)
        swipeDownValue.value = withTiming(0)
      }
    })

  const pinch = Gesture.Pinch()
    .onStart((event) => {
      poseAtStart.value = pose.value
      start.value = { ...start.value, x: event.focalX, y: event.focalY }
    })
    .onUpdate((event) => {
      if (!height.value) return
      const { x, y } = start.value
      const to = fromCentre(event.focalX, event.focalY)
      pose.value = motion.zoomedPose(poseAtStart.value, event.scale, fromCentre(x, y), to)
    })
    .onEnd(() => settle(motion.settledPose(pose.value, height.value)))

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((event, hasSucceeded) => {
      if (!hasSucceeded || !height.value) return
      const zoomed = motion.zoomedPose(pose.value, motion.DOUBLE_TAP_ZOOM, fromCentre(event.x, event.y))
      settle(pose.value.scale > 1.02 ? motion.AT_REST : motion.settledPose(zoomed, height.value))
    })

  const rootStyle = useAnimatedStyle(() => ({ opacity: presence.value }))
  const stripStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.value }] }))
  const backgroundAnimStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(swipeDownValue.value, [0, 1], [BACKGROUND, BACKGROUND_PULLED]),
  }))
  const opacityAnimStyle = useAnimatedStyle(() => ({
    opacity: Math.max(0, Math.min(1 - swipeDownValue.value, 1)),
  }))

  return (
    <GestureHandlerRootView style={layers.fill}>
      <Animated.View style={[layers.root, rootStyle]}>
        <Animated.View style={[layers.background, backgroundAnimStyle]} />
        <GestureDetector gesture={Gesture.Simultaneous(pan, pinch, doubleTap)}>
          <Animated.View style={[layers.fill, { overflow: 'hidden' }]}>
            <Animated.View style={[layers.fill, stripStyle]}>
              {Array.from({ length: count }, (_, index) => (
                <Page key={index} index={index} active={active} pose={pose}>
                  {props.renderPage(index)}
                </Page>
              ))}
            </Animated.View>
          </Animated.View>
        </GestureDetector>
        <Animated.View style={[layers.controls, opacityAnimStyle]} pointerEvents="box-none">
          {props.controls}
        </Animated.View>
      </Animated.View>
    </GestureHandlerRootView>
  )
}
