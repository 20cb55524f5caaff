import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from 'react'
import { type LayoutRectangle, PanResponder, View } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'
import { scoreAt } from './scoreAt'

type Rated = {
  /** The current or last position of the finger, measured from the left edge of the row. */
  positionHandler: number
  updateLayoutStar: (layout: LayoutRectangle, index: number) => void
}

const RatingContext = createContext<Rated | undefined>(undefined)

/** The shared state of the row, for its stars. */
export function useRating() {
  const rated = useContext(RatingContext)
  if (!rated) throw new Error("Can't rating context on top component!")
  return rated
}

type Props = {
  children: ReactNode
  count: number
  /** The score before the first touch. Only the value of the first render is used. */
  initValue?: number
  /** Called when the finger is lifted, and for each step by keyboard or screen reader. */
  onFinishSwipe: (score: number) => void
}

const STEPS: Record<string, number> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
}

/** Handles taps and drags on a row of stars. */
export function RatingProvider({ children, count, initValue = 0, onFinishSwipe }: Props) {
  const [first] = useState(initValue)
  const [position, setPosition] = useState(0)
  const edges = useRef<number[]>([])
  const latest = useRef({ position, onFinishSwipe })
  latest.current = { position, onFinishSwipe }

  const { panHandlers } = useMemo(() => {
    let start = 0
    let before = 0
    const moveTo = (x: number) => setPosition(Math.max(x, 1))
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: ({ nativeEvent }) => {
        before = latest.current.position
        start = nativeEvent.locationX
        moveTo(start)
      },
      onPanResponderMove: (_event, { dx }) => moveTo(start + dx),
      // Lets the page scroll if the finger moves more vertically than horizontally.
      onPanResponderTerminationRequest: (_event, { dx, dy }) => Math.abs(dy) > Math.abs(dx),
      onPanResponderTerminate: () => setPosition(before),
      onPanResponderRelease: (_event, { dx }) =>
        latest.current.onFinishSwipe(scoreAt(start + dx, edges.current)),
    })
  }, [])

  const updateLayoutStar = useMemo(
    () =>
      ({ x }: LayoutRectangle, index: number) => {
        edges.current[index] = x
        if (first && index === first - 1) setPosition((touched) => touched || x + 1)
      },
    [first],
  )
  const rated = useMemo(() => ({ positionHandler: position, updateLayoutStar }), [position, updateLayoutStar])

  const score = position ? scoreAt(position, edges.current) : 0
  const step = (name: string) => {
    const next = Math.min(count, Math.max(1, score + STEPS[name]))
    setPosition((edges.current[next - 1] ?? 0) + 1)
    onFinishSwipe(next)
  }
  const keys = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (!STEPS[event.key]) return
      event.preventDefault()
      step(event.key)
    },
  }
  return (
    <View
      {...keys}
      testID="rating"
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={translate('supportCenter.feedbackForm.headerTitle')}
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={score}
      // Without a text, VoiceOver speaks a percentage. With one, TalkBack speaks the number twice.
      aria-valuetext={device.platform === 'ios' ? String(score) : undefined}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
      style={styles.row}
      {...panHandlers}
    >
      <RatingContext.Provider value={rated}>{children}</RatingContext.Provider>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: Spacing.XXL, touchAction: 'pan-y' },
})
