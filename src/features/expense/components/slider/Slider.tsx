import { useEffect } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { responsiveSize } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import { placeOf, valueAt } from './sliderScale'

export const THUMB_SIZE = responsiveSize(24)
/** How far the touch area of a thumb extends beyond it. */
const REACH = 10
const TRACK = 8
const GLIDE = { duration: 200 }

const clamp = (value: number, low: number, high: number) => {
  'worklet'
  return Math.min(Math.max(value, low), high)
}

type Props = {
  min: number
  max: number
  initMinValue: number
  initMaxValue: number
  step?: number
  /** Called once per drag, when the finger lifts. */
  onChange: (range: { min: number; max: number }) => void
}

/**
 * A slider with two thumbs that select a range. Drags run on the UI thread: only their end calls JavaScript.
 */
export function Slider({ min, max, initMinValue, initMaxValue, step = 50_000, onChange }: Props) {
  const { primary } = useTheme()
  const containerWidth = useSharedValue(0)
  /** The outer edges of the thumbs, in points from the left. The selected values are computed from them. */
  const positionLeft = useSharedValue(0)
  const positionRight = useSharedValue(0)
  /** The distance from the finger to the edge that it drags. */
  const hold = useSharedValue(0)

  const edges = (width: number) => {
    'worklet'
    const range = { min, max }
    return {
      left: placeOf(initMinValue, range, width),
      right: max > min ? placeOf(initMaxValue, range, width) : width,
    }
  }
  const place = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout
    const { left, right } = edges(width)
    containerWidth.value = width
    positionLeft.value = left
    positionRight.value = right
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `onChange` also realigns the thumbs
  useEffect(() => {
    scheduleOnUI(() => {
      'worklet'
      if (!containerWidth.value) return
      const { left, right } = edges(containerWidth.value)
      positionLeft.value = withTiming(left, GLIDE)
      positionRight.value = withTiming(right, GLIDE)
    })
  }, [min, max, initMinValue, initMaxValue, onChange])

  const drag = (position: SharedValue<number>, within: (x: number) => number) =>
    Gesture.Pan()
      .onBegin(({ absoluteX }) => {
        hold.value = position.value - absoluteX
      })
      // Not `translationX`: it excludes the distance that was needed to recognize the drag.
      .onUpdate(({ absoluteX }) => {
        position.value = within(absoluteX + hold.value)
      })
      .onEnd(() => {
        const width = containerWidth.value
        const range = { min, max }
        scheduleOnRN(onChange, {
          min: valueAt(positionLeft.value, range, width, step),
          max: valueAt(positionRight.value, range, width, step),
        })
      })
  const dragLeft = drag(positionLeft, (x) => {
    'worklet'
    return clamp(x, 0, positionRight.value - 2 * THUMB_SIZE)
  })
  const dragRight = drag(positionRight, (x) => {
    'worklet'
    return clamp(x, positionLeft.value + 2 * THUMB_SIZE, containerWidth.value)
  })

  const selected = useAnimatedStyle(() => {
    const left = clamp(positionLeft.value, 0, positionRight.value)
    return { left, width: clamp(positionRight.value, positionLeft.value, containerWidth.value) - left }
  })
  const left = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(positionLeft.value, 0, positionRight.value) }],
  }))
  const right = useAnimatedStyle(() => ({
    transform: [
      { translateX: clamp(positionRight.value, positionLeft.value, containerWidth.value) - THUMB_SIZE },
    ],
  }))
  return (
    <GestureHandlerRootView style={styles.box}>
      <View style={{ height: THUMB_SIZE }} onLayout={place}>
        <View style={[styles.line, { width: '100%', backgroundColor: AppTheme.neutral_4 }]} />
        <Animated.View style={[styles.line, { backgroundColor: primary }, selected]} />
        <GestureDetector gesture={dragLeft}>
          <Animated.View testID="slider-min" style={[styles.hold, left]}>
            <Thumb />
          </Animated.View>
        </GestureDetector>
        <GestureDetector gesture={dragRight}>
          <Animated.View testID="slider-max" style={[styles.hold, right]}>
            <Thumb />
          </Animated.View>
        </GestureDetector>
      </View>
    </GestureHandlerRootView>
  )
}

const Thumb = () => <View style={styles.thumb} />

const styles = StyleSheet.create({
  box: { marginVertical: 6, paddingHorizontal: 16 },
  line: { position: 'absolute', top: (THUMB_SIZE - TRACK) / 2, height: TRACK, borderRadius: 8 },
  hold: { position: 'absolute', top: -REACH, left: -REACH, padding: REACH },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderWidth: 1,
    borderRadius: THUMB_SIZE / 2,
    borderColor: AppTheme.neutral_5,
    backgroundColor: Colors.white_01,
  },
})
