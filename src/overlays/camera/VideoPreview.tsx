import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useState } from 'react'
import { type GestureResponderEvent, Pressable, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { formatDuration } from '@/foundation/helpers/figures'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { FAINT_WHITE, playSign } from './cameraStyles'

type Props = {
  uri: string
  /** In seconds, for files that do not tell their own length. */
  duration?: number
}

const REPORT_EVERY_SECONDS = 0.25

/** Plays a recorded video; a tap pauses it, a tap on the track seeks. */
export function VideoPreview({ uri, duration }: Props) {
  const [isPaused, setIsPaused] = useState(false)
  const [time, setTime] = useState(0)
  const [length, setLength] = useState(0)
  const [trackWidth, setTrackWidth] = useState(0)
  const player = useVideoPlayer(uri)

  useEffect(() => {
    player.timeUpdateEventInterval = REPORT_EVERY_SECONDS
  }, [player])
  useEffect(() => {
    if (isPaused) player.pause()
    else player.play()
  }, [player, isPaused])
  // Phones pause a video when the app is left, and do not resume it.
  useAppStateReactive(() => {
    if (!isPaused) player.play()
  }, [player, isPaused])

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'readyToPlay') return
    setLength(Number.isFinite(player.duration) && player.duration > 0 ? player.duration : (duration ?? 0))
  })
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setTime(currentTime))
  useEventListener(player, 'playToEnd', () => {
    setIsPaused(true)
    setTime(0)
    player.currentTime = 0
  })

  const seek = ({ nativeEvent }: GestureResponderEvent) => {
    if (!trackWidth || !length) return
    const seconds = Math.max(0, Math.min(1, nativeEvent.locationX / trackWidth)) * length
    player.currentTime = seconds
    setTime(seconds)
  }
  const played: `${number}%` = `${length ? Math.min(1, time / length) * 100 : 0}%`
  return (
    <View style={styles.root}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate(isPaused ? 'general.spoken.play' : 'general.spoken.pause')}
        style={styles.video}
        testID="camera-taken"
        onPress={() => setIsPaused(!isPaused)}
      >
        <VideoView
          player={player as never /* phone and browser types do not match */}
          nativeControls={false}
          contentFit="contain"
          playsInline
          style={styles.fill}
        />
        {isPaused ? (
          <View style={styles.middle} pointerEvents="none">
            <View style={styles.sign}>
              <BaseText textColor={Colors.white_01} style={styles.play}>
                ▶
              </BaseText>
            </View>
          </View>
        ) : null}
      </Pressable>
      <View style={styles.progress}>
        <BaseText textColor={Colors.white_01} style={styles.time}>
          {formatDuration(time)}
        </BaseText>
        <Pressable
          // Screen readers cannot seek with it, and would stop at a button without a name.
          accessible={false}
          importantForAccessibility="no"
          style={styles.touchArea}
          onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
          onPress={seek}
        >
          <View style={styles.track} pointerEvents="none">
            <View style={[styles.played, { width: played }]} />
            <View style={[styles.thumb, { left: played }]} />
          </View>
        </Pressable>
        <BaseText textColor={Colors.white_01} style={styles.time}>
          {formatDuration(length)}
        </BaseText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  root: { flex: 1 },
  video: { flex: 1, minHeight: 0 },
  middle: {
    ...absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: playSign,
  play: { marginLeft: 4, fontSize: 26, lineHeight: 32 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 12, paddingHorizontal: 16 },
  time: { minWidth: 40, fontSize: 12, lineHeight: 16, textAlign: 'center', fontVariant: ['tabular-nums'] },
  touchArea: { flex: 1, marginVertical: -12, paddingVertical: 12 },
  track: { height: 4, borderRadius: 2, backgroundColor: FAINT_WHITE },
  played: { height: 4, borderRadius: 2, backgroundColor: Colors.white_01 },
  thumb: {
    position: 'absolute',
    top: -5,
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
    backgroundColor: Colors.white_01,
  },
})
