import type { IComputedValue } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { Animated, PanResponder, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Icon } from '@/design-system/icons/Icon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { announce } from '@/foundation/helpers/announce'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { bottomCover } from '../hosts/bottomCovers'
import { slideIn, slideOut } from '../hosts/motion'
import type { SnackBarHost, SnackBarOptions } from '../hosts/types'
import { useKeyboardHeight } from '../hosts/useKeyboardHeight'

const DURATION_MS = 3000
const REMOVAL_MS = 350
const EXTRA_BOTTOM = 50
/** A touch that moves less than this is a tap, in pixels. */
const TAP_REACH = 4

type Props = {
  ref: Ref<SnackBarHost>
  /** Height of the bottom tab bar, 0 where there is none. */
  bottomHeightComputed: IComputedValue<number>
}

/** The app's single snack bar. Hides after a timeout, on tap, or when the user pulls it down. */
export const SnackBarModal = observer(function SnackBarModal({ ref, bottomHeightComputed }: Props) {
  const { bottom } = useCustomInset()
  const [options, setOptions] = useState<SnackBarOptions>()
  const keyboardHeight = useKeyboardHeight()
  const bar = useRef({
    height: 100,
    /** The message that should be visible. `options` keeps the old one until it has slid out. */
    shown: undefined as SnackBarOptions | undefined,
    hiding: undefined as ReturnType<typeof setTimeout> | undefined,
    removal: undefined as ReturnType<typeof setTimeout> | undefined,
  }).current
  const [offset] = useState(() => new Animated.Value(bar.height + EXTRA_BOTTOM))

  const tabBar = bottomHeightComputed.get()
  const covered = bottomCover.get() + keyboardHeight
  const liftFor = (shown?: SnackBarOptions) =>
    (covered || (tabBar > 0 && !shown?.ignoreBottomTab ? tabBar : bottom)) + Spacing.L
  const extraHeight = liftFor(options)

  const hide = () => {
    clearTimeout(bar.hiding)
    clearTimeout(bar.removal)
    bar.shown = undefined
    slideOut(offset, bar.height + EXTRA_BOTTOM).start()
    bar.removal = setTimeout(() => setOptions(undefined), REMOVAL_MS)
  }
  const hideAfter = (duration: number) => {
    clearTimeout(bar.hiding)
    bar.hiding = setTimeout(hide, duration)
  }
  const show = (given: SnackBarOptions) => {
    const next = { ...given }
    clearTimeout(bar.hiding)
    // If the bar is still hiding, reuse it for the new message.
    clearTimeout(bar.removal)
    bar.shown = next
    setOptions(next)
    const text = next.txMessage ? translate(next.txMessage, next.tOptions) : next.message
    if (text) announce(text)
    slideIn(offset, -liftFor(next)).start()
    if (next.autoDismiss ?? true) hideAfter(next.duration ?? DURATION_MS)
  }
  useImperativeHandle(ref, () => ({ show, hide }))

  useEffect(() => {
    if (bar.shown) slideIn(offset, -extraHeight).start()
  }, [bar, offset, extraHeight])

  useEffect(
    () => () => {
      clearTimeout(bar.hiding)
      clearTimeout(bar.removal)
    },
    [bar],
  )

  const pull = useRef({ extraHeight, hide, hideAfter })
  pull.current = { extraHeight, hide, hideAfter }
  const swipe = useMemo(() => {
    const release = (dy: number, isTap = false) => {
      const { extraHeight: lift, hide: dismiss, hideAfter: keepFor } = pull.current
      if (isTap || dy > Math.min(lift / 2, bar.height)) return dismiss()
      slideIn(offset, -lift).start()
      keepFor(DURATION_MS)
    }
    return PanResponder.create({
      // The action button inside the bar still receives its own presses.
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 3 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => clearTimeout(bar.hiding),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0) - pull.current.extraHeight),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx, dy }) => release(dy, Math.hypot(dx, dy) < TAP_REACH),
      onPanResponderTerminate: (_, { dy }) => release(dy),
    }).panHandlers
  }, [bar, offset])

  if (!options) return null
  const { action } = options
  const act = () => {
    action?.onPress?.()
    // The action may have shown another message, which must stay.
    if (bar.shown === options) hide()
  }
  return (
    <Animated.View
      style={[layer, { opacity: offset.interpolate(fade), transform: [{ translateY: offset }] }]}
    >
      <View
        {...swipe}
        testID="snack-bar"
        role="status"
        style={[styles.bar, options.containerStyle]}
        onLayout={({ nativeEvent }) => {
          bar.height = nativeEvent.layout.height
        }}
      >
        {options.icon ? (
          <Icon name={options.icon} width={FontSize.XXL} height={FontSize.XXL} fill={options.iconColor} />
        ) : null}
        <BaseText
          variant="subtitle1"
          textColor={Colors.white_01}
          multilangKey={options.txMessage}
          multilangOptions={options.tOptions}
          style={[styles.message, options.icon ? styles.besideIcon : undefined, options.messageStyle]}
        >
          {options.message}
        </BaseText>
        {action ? (
          <Touchable onPress={act} hitSlop={reach} style={[styles.action, action.style]}>
            <BaseText fontStyle="medium" style={[styles.actionLabel, action.labelStyle]}>
              {action.label}
            </BaseText>
          </Touchable>
        ) : null}
      </View>
    </Animated.View>
  )
})

const fade = { inputRange: [0, 150], outputRange: [1, 0], extrapolate: 'clamp' as const }
const layer = { position: 'absolute', right: Spacing.L, bottom: 0, left: Spacing.L } as const
const reach = { top: 14, bottom: 14, left: 8, right: 16 }

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: 'rgba(51, 51, 51, 0.9)',
    userSelect: 'none',
    touchAction: 'none',
  },
  message: { flex: 1, minWidth: 0 },
  besideIcon: { marginLeft: Spacing.XS },
  action: { marginLeft: 16 },
  actionLabel: { color: Colors.white_01, fontSize: FontSize.L, lineHeight: FontSize.XLS },
})
