import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { Animated, Easing, PanResponder, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { PauseIcon } from '@/design-system/icons/PauseIcon'
import { PlayIcon } from '@/design-system/icons/PlayIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { nativeDriver } from '../../hosts/motion'
import { CONTROL_BAR_BOTTOM } from './controlBarPlace'
import { formatPlayTime, seekBar, THUMB } from './seekBar'

export type StatusVideo = { current: 'processing' | 'end' }

export type ControlBarHandle = {
  loadData(data: { duration: number }): void
  process(progress: { currentTime: number; seekableDuration: number }): void
  end(): void
}

type Props = {
  paused: boolean
  statusVideo: StatusVideo
  onPlay: () => void
  onPause: () => void
  onSeek: (seconds: number) => void
  ref: Ref<ControlBarHandle>
}

/** Play and pause, the time played, a bar to seek with and the length. */
export function ControlBar(props: Props) {
  const { paused, statusVideo, ref } = props
  const [duration, setDuration] = useState(0)
  const [time, setTime] = useState('0:00')
  const [width, setWidth] = useState(0)
  const [thumb] = useState(() => new Animated.Value(0))
  const drag = useRef({ start: 0, now: 0, isUnderWay: false }).current
  const latest = useRef({ ...props, duration, width })
  latest.current = { ...props, duration, width }

  const showFraction = (fraction: number) => {
    if (drag.isUnderWay) return
    drag.start = seekBar.offsetAt(fraction, latest.current.width)
    thumb.setValue(drag.start)
  }
  useImperativeHandle(ref, () => ({
    loadData: (data) => setDuration(data.duration),
    process: ({ currentTime, seekableDuration }) => {
      if (drag.isUnderWay) return
      setTime(formatPlayTime(currentTime))
      showFraction(seekableDuration ? currentTime / seekableDuration : 0)
    },
    end: () => {
      if (!drag.isUnderWay) setTime(formatPlayTime(latest.current.duration))
      showFraction(1)
      latest.current.onPause()
    },
  }))

  const { panHandlers } = useMemo(() => {
    const release = () => {
      const bar = latest.current
      drag.start = drag.now
      drag.isUnderWay = false
      bar.onSeek(seekBar.secondsAt(drag.now, bar.width, bar.duration))
      if (bar.statusVideo.current === 'end') bar.onPlay()
    }
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        thumb.stopAnimation()
        drag.isUnderWay = true
        drag.now = drag.start
      },
      onPanResponderMove: (_, { dx }) => {
        const bar = latest.current
        drag.now = seekBar.limit(drag.start + dx, bar.width)
        thumb.setValue(drag.now)
        setTime(formatPlayTime(seekBar.secondsAt(drag.now, bar.width, bar.duration)))
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    })
  }, [thumb, drag])
  const press = () => {
    if (!paused) return props.onPause()
    if (statusVideo.current !== 'end') return props.onPlay()
    drag.start = 0
    Animated.timing(thumb, {
      toValue: 0,
      duration: 400,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: nativeDriver,
      isInteraction: false,
    }).start(({ finished }) => {
      if (!finished) return
      props.onSeek(0)
      props.onPlay()
    })
  }

  const Icon = paused ? PlayIcon : PauseIcon
  return (
    <View style={styles.bar}>
      <Touchable
        hitSlop={10}
        accessibilityLabel={translate(paused ? 'general.spoken.play' : 'general.spoken.pause')}
        onPress={press}
      >
        <Icon width={24} height={24} color={Colors.white_01} />
      </Touchable>
      <BaseText style={styles.time}>{time}</BaseText>
      <View
        testID="video-seek-bar"
        style={styles.strip}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={styles.line}>
          <Animated.View
            style={[styles.played, { left: THUMB / 2 - width, width, transform: [{ translateX: thumb }] }]}
          />
        </View>
        <Animated.View
          accessibilityRole="adjustable"
          accessibilityValue={{ text: time }}
          hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
          style={[styles.knob, { transform: [{ translateX: thumb }] }]}
          {...panHandlers}
        >
          <View style={styles.reach} />
        </Animated.View>
      </View>
      <BaseText style={[styles.time, styles.length]}>{formatPlayTime(duration)}</BaseText>
    </View>
  )
}

/** Padding of the dark background, which keeps the bar readable on bright videos. */
const HALO = 8

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 16 - HALO,
    bottom: CONTROL_BAR_BOTTOM - HALO,
    left: 16 - HALO,
    padding: HALO,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  time: {
    minWidth: 30,
    color: Colors.white_01,
    fontSize: 13,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
  },
  length: { textAlign: 'right' },
  strip: { flex: 1, height: THUMB, justifyContent: 'center' },
  line: { height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.white_01 },
  played: { position: 'absolute', top: 0, bottom: 0, backgroundColor: Colors.blue_01 },
  knob: {
    position: 'absolute',
    left: 0,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.white_01,
  },
  // Browsers ignore `hitSlop`, so this view enlarges the touch area.
  reach: { position: 'absolute', top: -10, right: -5, bottom: -10, left: -5 },
})
