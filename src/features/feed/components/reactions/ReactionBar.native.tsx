import { useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  measure,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { EmojisData, PortalHostName } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { Portal } from '@/overlays/hosts/portal'
import { playHaptic } from '@/platform/haptics'
import { tapGuard } from '@/platform/second-tap'
import { EMOJI_PANEL_DURATION, FOCUS_SPRING, panelStretch } from './panel/emojiPanel'
import { nextFocus, placePanel } from './panel/hitRanges'
import { panelStyles } from './panel/panelStyles'
import { EmojiItemHandler } from './panel/phone/EmojiItemHandler'
import { HOLD_MS, REACH, type ReactionBar as ReactionBarType, SLOP } from './reactionBarTypes'

const SCALING = { duration: EMOJI_PANEL_DURATION }
const tick = () => playHaptic('selection')

/**
 * A button that shows the reactions on a long press. The finger then slides along them without being lifted,
 * and chooses one by its release. The gesture runs on the UI thread.
 */
export const ReactionBar: ReactionBarType = ({ children, isChosen, onSubmitReaction, onPressAction }) => {
  const [isShowEmojiBar, updateShowEmojiBar] = useState(false)
  const button = useAnimatedRef<Animated.View>()
  const opacityTap = useSharedValue(1)
  const isHeld = useSharedValue(false)
  const indexFocused = useSharedValue<number | null>(null)
  const realWidthLayout = useSharedValue(0)
  const scalePortal = useSharedValue(0)
  /** Null until the panel has been laid out. */
  const portal = useSharedValue<{ x: number; y: number } | null>(null)

  const submit = (index: number) => onSubmitReaction?.(EmojisData[index].id)
  const isIgnored = useRef(false)
  const begin = () => {
    isIgnored.current = tapGuard.isIgnoring()
  }
  const press = () => {
    if (!isIgnored.current) onPressAction?.()
  }

  const tap = Gesture.Tap()
    .enabled(!!onPressAction)
    .maxDuration(HOLD_MS)
    .hitSlop(REACH)
    .onBegin(() => scheduleOnRN(begin))
    .onEnd((_event, hasSucceeded) => {
      if (!hasSucceeded) return
      opacityTap.value = withSequence(withTiming(0, { duration: 50 }), withTiming(1))
      scheduleOnRN(press)
    })

  // Starts only after a long press. A finger that moves earlier scrolls the list.
  const hold = Gesture.Pan()
    .activateAfterLongPress(HOLD_MS)
    .hitSlop(REACH)
    .onStart(() => {
      isHeld.value = true
      scheduleOnRN(updateShowEmojiBar, true)
    })
    .onUpdate(({ absoluteX, translationX, translationY }) => {
      const isSliding = indexFocused.value !== null || Math.hypot(translationX, translationY) > SLOP
      if (!isSliding || !portal.value) return
      indexFocused.value = nextFocus(absoluteX, translationY, indexFocused.value, portal.value.x)
    })
    .onEnd((_event, hasSucceeded) => {
      if (hasSucceeded && indexFocused.value !== null) scheduleOnRN(submit, indexFocused.value)
    })
    .onFinalize(() => {
      isHeld.value = false
      indexFocused.value = null
      scalePortal.value = withTiming(0, SCALING, (hasEnded) => {
        if (!hasEnded) return
        portal.value = null
        scheduleOnRN(updateShowEmojiBar, false)
      })
    })

  useAnimatedReaction(
    () => indexFocused.value,
    (focused, previous) => {
      if (focused !== null && focused !== previous) scheduleOnRN(tick)
    },
  )

  const place = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    scheduleOnUI(() => {
      'worklet'
      // After a short hold, the panel is laid out only when it is already closing. Opened then, it would stay open.
      const origin = isHeld.value ? measure(button) : null
      if (!origin) return
      realWidthLayout.value = width
      portal.value = placePanel({ x: origin.pageX, y: origin.pageY }, { width, height }, deviceWidth)
      scalePortal.value = withTiming(1, SCALING)
    })
  }

  const buttonStyle = useAnimatedStyle(() => ({ opacity: opacityTap.value }))
  const panelStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: portal.value?.x ?? 0 },
      { translateY: portal.value?.y ?? 0 },
      { scale: scalePortal.value },
    ],
  }))
  const stretch = useDerivedValue(() =>
    withSpring(panelStretch(indexFocused.value, realWidthLayout.value), FOCUS_SPRING),
  )
  const shapeStyle = useAnimatedStyle(() => ({ transform: [{ scaleX: stretch.value }] }))

  return (
    <>
      <GestureDetector gesture={Gesture.Simultaneous(tap, hold)}>
        <Animated.View
          ref={button}
          accessible
          accessibilityRole="button"
          accessibilityState={{ selected: isChosen }}
          onAccessibilityTap={onPressAction}
          collapsable={false}
          testID="react-button"
          // On iPhones, the `hitSlop` of a gesture cannot reach beyond that of its view.
          hitSlop={REACH}
          style={buttonStyle}
        >
          <Animated.View pointerEvents="none">{children}</Animated.View>
        </Animated.View>
      </GestureDetector>
      {isShowEmojiBar ? (
        <Portal hostName={PortalHostName.Reaction}>
          <Animated.View
            onLayout={place}
            renderToHardwareTextureAndroid
            shouldRasterizeIOS
            style={[panelStyles.panel, panelStyle]}
          >
            <Animated.View style={[panelStyles.shape, shapeStyle]} />
            <Animated.View style={panelStyles.row}>
              {EmojisData.map(({ id }, index) => (
                <EmojiItemHandler key={id} emoji={id} index={index} indexFocused={indexFocused} />
              ))}
            </Animated.View>
          </Animated.View>
        </Portal>
      ) : null}
    </>
  )
}
