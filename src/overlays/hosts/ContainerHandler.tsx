import { observer } from 'mobx-react-lite'
import { type ReactNode, Suspense, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Animated, Easing, type LayoutChangeEvent, View } from 'react-native'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useFirstTap } from '@/foundation/hooks/useFirstTap'
import { EARLY_TAP_MS, usePressBeside } from '@/foundation/hooks/usePressBeside'
import type { SheetName } from '@/foundation/registries/sheetProps'
import { useStores } from '@/foundation/state/useStores'
import { tapGuard } from '@/platform/second-tap'
import { AreaBeside } from './AreaBeside'
import { coverBottom } from './bottomCovers'
import { DialogView } from './DialogView'
import { focusedInput } from './focusedInput'
import { fadeIn, fadeOut, slideIn, slideOut, springBack } from './motion'
import { rootSheetState as state } from './rootSheetState'
import type { BottomSheetOptions } from './types'
import { useKeyboardHeight } from './useKeyboardHeight'
import { useSheetDrag } from './useSheetDrag'

const HANDLE_HEIGHT = 5 + 2 * Spacing.M
const KEYBOARD_SHIFT_MS = 220
const SHEET = 'root-sheet'

// The snack bar moves above a low sheet. A high sheet leaves no room, so the snack bar covers it.
const cover = (height: number) => coverBottom(SHEET, height < deviceHeight / 2 ? height : 0)

/** The height that a sheet's content may use. It shrinks while the keyboard rises. */
export type MaxHeightAnimated = Animated.Value

/**
 * Calls `call` when the content mounts. Rendered next to the content, inside its `Suspense`, because
 * the content's code may load late.
 */
function OnContentShown({ call }: { call: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only on mount
  useLayoutEffect(call, [])
  return null
}

type Props = BottomSheetOptions & { sheet: SheetName; children: (maxHeight: MaxHeightAnimated) => ReactNode }

/** Backdrop, body and handle of the root sheet with their animations. Mounted while a sheet is open. */
export const ContainerHandler = observer(function ContainerHandler({
  enableGestureHandler = true,
  backdropTouchable = true,
  isShowAboveBottomBar = false,
  allowAutoResizeWithKeyboard = true,
  isFullScreen = false,
  ignoresEarlyTaps = false,
  sheet,
  children,
}: Props) {
  const { safeAreaInsets } = useCustomInset()
  const { bottomNavStore } = useStores()
  const keyboardHeight = useKeyboardHeight()
  const keyboard = allowAutoResizeWithKeyboard ? keyboardHeight : 0
  const handleHeight = enableGestureHandler ? HANDLE_HEIGHT : 0
  const maxHeight = deviceHeight - Math.max(safeAreaInsets.top, Spacing.XXXL) - handleHeight - keyboard

  const [moves] = useState(() => ({
    // Below the window until the content has been measured.
    offset: new Animated.Value(deviceHeight),
    backdrop: new Animated.Value(0),
    keyboard: new Animated.Value(0),
    maxHeight: new Animated.Value(maxHeight),
  }))
  const sizes = useRef({ area: deviceHeight, content: 0, opened: false }).current
  const visibleContent = () => (isFullScreen ? sizes.content : Math.min(sizes.content, maxHeight))

  const open = () => {
    sizes.opened = true
    moves.offset.setValue(visibleContent() + handleHeight)
    Animated.parallel([fadeIn(moves.backdrop, 1), slideIn(moves.offset, 0)]).start()
  }
  const slideAway = () => {
    cover(0)
    fadeOut(moves.backdrop, 0).start()
    slideOut(moves.offset, sizes.opened ? visibleContent() + handleHeight : deviceHeight).start(
      ({ finished }) => finished && state.closed(),
    )
  }
  const close = () => (state.flagAnimBeforeClose ? slideAway() : state.startClosing())
  const [inputBelow] = useState(focusedInput)
  /** The focused input at the start of a press beside the sheet. Browsers blur it before `onPress`. */
  const inputAtPress = useRef<ReturnType<typeof focusedInput>>(undefined)
  const pressBeside = usePressBeside(
    useFirstTap(() => {
      const input = inputAtPress.current
      // While the user types in the sheet, the tap is often meant to close only the keyboard.
      if (input && input !== inputBelow) input.blur()
      else close()
    }),
  )
  const stay = () => {
    cover(visibleContent() + handleHeight)
    fadeIn(moves.backdrop, 1).start()
    springBack(moves.offset).start()
    state.kept()
  }

  const closing = state.flagAnimBeforeClose
  // biome-ignore lint/correctness/useExhaustiveDependencies: slides out once, when the flag is set
  useEffect(() => {
    if (closing) slideAway()
  }, [closing])

  const shownAt = useRef(-Infinity)
  const ignoreEarlyTaps = () => {
    shownAt.current = performance.now()
    tapGuard.ignoreTaps(EARLY_TAP_MS, shownAt.current)
  }
  useBackHandler(() => {
    if (performance.now() - shownAt.current >= EARLY_TAP_MS) close()
    return false
  }, [])

  useEffect(() => {
    const shift = { duration: KEYBOARD_SHIFT_MS, easing: Easing.out(Easing.quad), isInteraction: false }
    Animated.timing(moves.keyboard, { ...shift, toValue: -keyboard, useNativeDriver: false }).start()
    Animated.timing(moves.maxHeight, { ...shift, toValue: maxHeight, useNativeDriver: false }).start()
  }, [moves, keyboard, maxHeight])

  const drag = useSheetDrag(moves.offset, {
    enabled: enableGestureHandler,
    handleHeight,
    contentHeight: visibleContent,
    handleTop: () => sizes.area - visibleContent() - handleHeight - keyboard,
    onClose: close,
    onStay: stay,
  })

  useEffect(() => () => cover(0), [])

  const measured = ({ nativeEvent }: LayoutChangeEvent) => {
    sizes.content = nativeEvent.layout.height
    if (state.flagAnimBeforeClose) return
    cover(visibleContent() + handleHeight)
    if (sizes.content > 0 && !sizes.opened) open()
  }

  return (
    <View
      {...drag}
      testID="root-sheet"
      style={[styles.area, { bottom: isShowAboveBottomBar ? bottomNavStore.bottomHeight : 0 }]}
      onLayout={({ nativeEvent }) => {
        sizes.area = nativeEvent.layout.height
      }}
    >
      <Animated.View style={[styles.backdrop, { opacity: moves.backdrop }]} />
      <AreaBeside
        testID="root-sheet-backdrop"
        style={styles.beside}
        onPressIn={() => {
          inputAtPress.current = keyboardHeight > 0 ? focusedInput() : undefined
        }}
        onPress={backdropTouchable ? pressBeside : undefined}
      />
      <Animated.View style={[styles.body, { transform: [{ translateY: moves.keyboard }] }]}>
        <Animated.View style={{ transform: [{ translateY: moves.offset }] }}>
          <DialogView style={styles.sheet}>
            {enableGestureHandler && (
              <View testID="root-sheet-handle" style={styles.handleArea}>
                <View style={styles.handle} />
              </View>
            )}
            <Animated.View style={isFullScreen ? styles.clip : [styles.clip, { maxHeight: moves.maxHeight }]}>
              <View style={state.ignoresPresses ? styles.spent : undefined} onLayout={measured}>
                {/* The key unmounts the previous sheet while the code of the next one loads. The body keeps its
                    height meanwhile. */}
                <Suspense key={sheet} fallback={<View style={{ height: sizes.content }} />}>
                  {children(moves.maxHeight)}
                  {ignoresEarlyTaps && <OnContentShown call={ignoreEarlyTaps} />}
                </Suspense>
              </View>
            </Animated.View>
          </DialogView>
          <View style={styles.skirt} />
        </Animated.View>
      </Animated.View>
    </View>
  )
})

const styles = StyleSheet.create({
  // `touchAction` lets a drag follow the finger without delay. Lists inside still scroll.
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    overflow: 'hidden',
    touchAction: 'none',
    // With `hidden`, a browser would scroll the area to show a focused input, and not scroll it back.
    ...inBrowser({ overflow: 'clip' }),
  },
  backdrop: { ...absoluteFill, backgroundColor: Colors.blur_background },
  beside: { ...absoluteFill, cursor: 'auto' },
  body: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  sheet: {
    backgroundColor: Colors.white_01,
    borderTopLeftRadius: Radius.M,
    borderTopRightRadius: Radius.M,
    overflow: 'hidden',
  },
  clip: { overflow: 'hidden' },
  spent: { pointerEvents: 'none' },
  handleArea: { alignItems: 'center', paddingVertical: Spacing.M },
  handle: { width: 48, height: 5, borderRadius: 4, backgroundColor: Colors.grey_09 },
  // Fills the gap below the body when the spring animation overshoots.
  skirt: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 80,
    backgroundColor: Colors.white_01,
  },
})
