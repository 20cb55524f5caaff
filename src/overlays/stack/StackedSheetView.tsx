import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCover } from '@/foundation/hooks/useCover'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { usePressBeside } from '@/foundation/hooks/usePressBeside'
import { DialogView } from '../hosts/DialogView'
import { slideIn, slideOut, springBack } from '../hosts/motion'
import { useKeyboardHeight } from '../hosts/useKeyboardHeight'
import { useSheetDrag } from '../hosts/useSheetDrag'
import { CustomBackdropSheet } from '../sheets/CustomBackdropSheet'
import { CustomHandleSheet } from '../sheets/CustomHandleSheet'
import { dismissSheetStack } from './sheetStack'

const HANDLE_HEIGHT = 34

export type StackedSheetViewProps = {
  /** Height with the handle. Default: the height of the content. */
  height?: number
  /** The part that the user can pull down to close the sheet. Default "body". */
  drag?: 'body' | 'handle' | 'none'
  /** False while another sheet covers this one. A covered sheet slides out but keeps its state. */
  isOnTop: boolean
  /** Whether the sheet is in the stack, visible or covered. */
  isPresented: boolean
  onDismiss: () => void
  /** Called when the sheet has slid out after closing. */
  onGone: () => void
  children: ReactNode
}

export function StackedSheetView(props: StackedSheetViewProps) {
  const { height, drag = 'body', isOnTop, isPresented, onDismiss, onGone, children } = props
  const { safeAreaInsets } = useCustomInset()
  const keyboard = useKeyboardHeight()
  const room = deviceHeight - Math.max(safeAreaInsets.top, Spacing.XXXL) - HANDLE_HEIGHT - keyboard
  const contentHeight = height && Math.min(height - HANDLE_HEIGHT, room)

  useCover(isOnTop)
  const [isHidden, setIsHidden] = useState(false)
  const [offset] = useState(() => new Animated.Value(deviceHeight))
  const animatedIndex = useSharedValue(-1)
  const sizes = useRef({ area: deviceHeight, content: 0 }).current
  const sheetHeight = () => sizes.content + HANDLE_HEIGHT

  // Updates backdrop and handle whenever the sheet moves, also during a drag.
  useEffect(() => {
    const id = offset.addListener(({ value }) => {
      animatedIndex.value = -Math.min(value / (sizes.content + HANDLE_HEIGHT), 1)
    })
    return () => offset.removeListener(id)
  }, [offset, animatedIndex, sizes])

  const enter = () => {
    offset.setValue(sheetHeight())
    slideIn(offset, 0).start()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when `isOnTop` changes
  useEffect(() => {
    if (isOnTop) {
      setIsHidden(false)
      if (sizes.content > 0) enter()
      return
    }
    slideOut(offset, sheetHeight()).start(({ finished }) => finished && setIsHidden(true))
  }, [isOnTop])
  // biome-ignore lint/correctness/useExhaustiveDependencies: calls `onGone` only once
  useEffect(() => {
    if (isHidden && !isPresented) onGone()
  }, [isHidden, isPresented])

  useBackHandler(() => {
    if (isOnTop) dismissSheetStack()
    return !isOnTop
  }, [isOnTop])

  const dragHandlers = useSheetDrag(offset, {
    enabled: isOnTop && drag !== 'none',
    handleHeight: drag === 'body' ? Number.POSITIVE_INFINITY : HANDLE_HEIGHT,
    contentHeight: () => sizes.content,
    handleTop: () => sizes.area - sheetHeight() - keyboard,
    onClose: onDismiss,
    onStay: () => springBack(offset).start(),
  })

  const measured = ({ nativeEvent }: LayoutChangeEvent) => {
    const isFirst = sizes.content === 0
    sizes.content = nativeEvent.layout.height || sizes.content
    if (isFirst && sizes.content > 0 && isOnTop) enter()
  }

  const pressBeside = usePressBeside(onDismiss)
  const target = useRef({ dismiss: pressBeside })
  target.current = { dismiss: pressBeside }

  return (
    <View
      {...dragHandlers}
      testID="stacked-sheet"
      aria-hidden={!isOnTop}
      style={[styles.area, !isOnTop && styles.leaving, isHidden && styles.hidden]}
      onLayout={({ nativeEvent }) => {
        sizes.area = nativeEvent.layout.height || sizes.area
      }}
    >
      <CustomBackdropSheet style={absoluteFill} animatedIndex={animatedIndex} targetRef={target} />
      <Animated.View style={[styles.body, { bottom: keyboard, transform: [{ translateY: offset }] }]}>
        <DialogView>
          <CustomHandleSheet animatedIndex={animatedIndex} />
          <View style={[styles.content, { height: contentHeight, maxHeight: room }]} onLayout={measured}>
            {children}
          </View>
        </DialogView>
        <View style={styles.skirt} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // `touchAction` lets a drag follow the finger without delay. Lists inside still scroll.
  area: { ...absoluteFill, overflow: 'hidden', touchAction: 'none', ...inBrowser({ overflow: 'clip' }) },
  leaving: { pointerEvents: 'none' },
  hidden: { display: 'none' },
  body: { position: 'absolute', right: 0, left: 0 },
  content: { backgroundColor: Colors.white_01 },
  // Fills the gap below the sheet when the spring animation overshoots.
  skirt: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 80,
    backgroundColor: Colors.white_01,
  },
})
