import { useMemo, useRef, useState } from 'react'
import { type GestureResponderEvent, PanResponder, type PanResponderGestureState, View } from 'react-native'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'

const THUMB = 12

type Props = {
  value: number
  max: number
  disabled: boolean
  onDragStart: () => void
  onRelease: (value: number) => void
}

/** A bar to seek with. While it is dragged, `value` does not move the thumb. */
export function SeekSlider(props: Props) {
  const { primary } = useTheme()
  const { value, max, disabled } = props
  const [width, setWidth] = useState(0)
  const [dragged, setDragged] = useState<number>()
  const start = useRef(0)
  const latest = useRef({ ...props, width })
  latest.current = { ...props, width }

  const { panHandlers } = useMemo(() => {
    const valueAt = (_: GestureResponderEvent, { dx }: PanResponderGestureState) => {
      const bar = latest.current
      const share = (start.current + dx - THUMB / 2) / Math.max(1, bar.width - THUMB)
      return Math.min(1, Math.max(0, share)) * bar.max
    }
    const release = (...gesture: [GestureResponderEvent, PanResponderGestureState]) => {
      latest.current.onRelease(valueAt(...gesture))
      setDragged(undefined)
    }
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.disabled,
      onPanResponderGrant: (event, gesture) => {
        start.current = event.nativeEvent.locationX
        latest.current.onDragStart()
        setDragged(valueAt(event, gesture))
      },
      onPanResponderMove: (...gesture) => setDragged(valueAt(...gesture)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    })
  }, [])

  const shown = Math.min(1, (dragged ?? value) / max)
  return (
    <View
      testID="seek-slider"
      accessible
      accessibilityRole="adjustable"
      accessibilityValue={{ min: 0, max: Math.round(max), now: Math.round(value) }}
      aria-disabled={disabled}
      style={styles.reach}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...panHandlers}
    >
      <View style={styles.track}>
        <View style={[styles.done, { backgroundColor: primary, width: `${shown * 100}%` }]} />
      </View>
      <View style={[styles.thumb, { backgroundColor: primary, left: shown * Math.max(0, width - THUMB) }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  reach: { flex: 1, height: 24, justifyContent: 'center' },
  track: {
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: AppTheme.neutral_5,
  },
  done: { height: 3 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    pointerEvents: 'none',
  },
})
