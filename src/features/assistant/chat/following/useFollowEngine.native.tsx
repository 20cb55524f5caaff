import { type Ref, useCallback, useRef, useState } from 'react'
import type { ScrollViewProps, View } from 'react-native'
import Animated, {
  makeMutable,
  measure,
  scrollTo as scrollView,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import type { ListRef } from '@/design-system/lists/FlatList'
import { restingTouch } from '@/design-system/lists/restingTouch'
import type { UseFollowEngine } from './followEngineTypes'
import * as rules from './followRules'

type ScrollView = Animated.ScrollView
type ScrollViewRef = ReturnType<typeof useAnimatedRef<ScrollView>>

/** Private fields of React Native's `ScrollView`. */
type Momentum = { _lastMomentumScrollBeginTime: number; _lastMomentumScrollEndTime: number }

const createValues = () =>
  Object.fromEntries(
    Object.entries(rules.initialFollowValues).map(([name, value]) => [name, makeMutable<unknown>(value)]),
  ) as unknown as rules.FollowValues

/** The list's scroll view. Registers with the UI thread on each mount. */
function FollowedScrollView(
  props: ScrollViewProps & { ref?: Ref<ScrollView>; animatedRef: ScrollViewRef; handler: object },
) {
  const { ref, animatedRef, handler, ...rest } = props
  const setBoth = useCallback(
    (view: ScrollView | null) => {
      animatedRef(view)
      if (typeof ref === 'function') ref(view)
      else if (ref) ref.current = view
    },
    [ref, animatedRef],
  )
  // Reanimated adds an empty listener for each event of this handler. `rest` has to follow, so that the
  // list's own listeners replace the empty ones.
  const following = { followHandler: handler }
  return <Animated.ScrollView {...following} {...restingTouch} {...rest} ref={setBoth} />
}

export const useFollowEngine: UseFollowEngine = ({ onContentHeight, onViewportHeight }) => {
  const list = useRef<ListRef>(null)
  const scrollViewRef = useAnimatedRef<ScrollView>()
  const contentTopMarkerRef = useAnimatedRef<View>()
  const [values] = useState(createValues)
  const [isAwayFromEnd, setIsAwayFromEnd] = useState(false)

  const scrollTo = (offset: number, animated: boolean) => {
    'worklet'
    scrollView(scrollViewRef, 0, offset, animated)
  }
  const handler = useAnimatedScrollHandler({
    onScroll: (event) => {
      values.scrollY.value = event.contentOffset.y
      rules.measureScroll(values, event)
    },
    onBeginDrag: (event) => rules.beginDrag(values, event),
    onEndDrag: (event) => rules.endDrag(values, event),
  })
  useAnimatedReaction(
    () => [values.revealLinePageY.value, values.scrollY.value],
    () => {
      // The first run comes before a stored conversation has its list. Measuring a view that was never mounted
      // throws, and that would close the app.
      if (!values.isRevealing.value) return
      rules.trackReveal(values, measure(scrollViewRef), measure(contentTopMarkerRef), scrollTo)
    },
  )
  useAnimatedReaction(
    () => [values.revealLineY.value, values.followLinePageY.value],
    () => rules.checkResume(values),
  )
  useAnimatedReaction(
    () => values.isRevealing.value,
    (isRevealing, wasRevealing) => {
      if (wasRevealing && !isRevealing) rules.endReveal(values, scrollTo)
    },
  )
  useAnimatedReaction(
    () => values.listContentHeight.value - values.listViewportHeight.value,
    (end, previousEnd) => rules.keepPinned(values, end, previousEnd, scrollTo),
  )
  useAnimatedReaction(
    () => rules.isAwayFromEnd(values),
    (isAway, wasAway) => {
      if (isAway !== wasAway) scheduleOnRN(setIsAwayFromEnd, isAway)
    },
  )

  const latest = useRef({ onContentHeight, onViewportHeight, handler })
  latest.current = { onContentHeight, onViewportHeight, handler }
  const [connection] = useState(() => ({
    stream: values,
    // An animated ref returns the view, and a styled view would call the returned value as a cleanup
    // function.
    contentTopMarkerRef: (view: View | null) => void contentTopMarkerRef(view as View),
    listProps: {
      ref: (instance: ListRef | null) => {
        list.current = instance
        // A remounted list starts at its top. With a height of 0 its first layout counts as a change, even if
        // the new list is as long as the old one.
        values.listContentHeight.value = 0
      },
      renderScrollComponent: (props: ScrollViewProps) => (
        <FollowedScrollView {...props} animatedRef={scrollViewRef} handler={latest.current.handler} />
      ),
      onContentSizeChange: (_width: number, height: number) => {
        values.listContentHeight.value = height
        latest.current.onContentHeight(height)
      },
      // On iPhones, each scroll without animation also sends this event, and React Native then ignores presses for
      // 16 ms. While the list follows an answer in each frame, they would all be lost.
      onMomentumScrollEnd: () => {
        const view = list.current?.getScrollResponder() as unknown as Momentum | undefined
        if (view) view._lastMomentumScrollEndTime = view._lastMomentumScrollBeginTime
      },
      onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
        const { height } = nativeEvent.layout
        values.listViewportHeight.value = height
        latest.current.onViewportHeight(height)
      },
    },
    scrollTo: (offset: number, animated: boolean) => list.current?.scrollToOffset({ offset, animated }),
    startFollowing: () => {
      values.isFollowing.value = true
      values.lastFollowOffset.value = 0
    },
    pinToEnd: (isAnimated: boolean) => {
      values.pinToBottom.value = true
      values.pinAnimated.value = isAnimated
    },
  }))

  return {
    ...connection,
    isAwayFromEnd,
    returnToEnd: () => {
      scheduleOnUI(rules.returnToEnd, values, scrollTo)
      setTimeout(() => scheduleOnUI(rules.settleOnLine, values, scrollTo), rules.JUMP_SETTLED_MS)
    },
  }
}
