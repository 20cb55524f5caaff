import {
  CurvedTransition,
  type LayoutAnimationFunction,
  ReduceMotion,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const DURATION = 300
const curve = new CurvedTransition().duration(DURATION).build()
const reduceMotion = ReduceMotion.Never

/**
 * Moves a view to its new place and size. Reanimated 4.5 does not draw the last frame of a transition: the view would
 * stop short of its place, or stay where it was if the phone reduces motion, and its buttons would ignore taps. So an
 * opacity that stays the same makes the transition last longer than the movement.
 */
export const wholeTransition: LayoutAnimationFunction = (values) => {
  'worklet'
  const { initialValues, animations } = curve(values)
  const wait = (duration: number) => withTiming(1, { duration, reduceMotion })
  // Not one longer timing, because that would go on from the start of a transition that this one interrupts.
  const opacity = withSequence(reduceMotion, wait(DURATION), wait(50))
  return { initialValues: { ...initialValues, opacity: 1 }, animations: { ...animations, opacity } }
}
