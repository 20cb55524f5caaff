import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Picture } from '@/design-system/layout/Picture'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { ControlBar, type ControlBarHandle, type StatusVideo } from './ControlBar'

const REPORT_EVERY_SECONDS = 0.1

export type VideoPlayerProps = {
  /** URL or file path. */
  source: { uri: string }
  /** True while the player's page is visible. */
  activating: boolean
  width?: number
  height?: number
  poster?: string
}

/** Browsers allow sound only after the user's first interaction with the page. */
const mayMakeSound = () => globalThis.navigator?.userActivation?.hasBeenActive !== false

/** One video of the viewer. Starts when its page is first shown, and pauses when the user leaves the page. */
export const VideoPlayer = memo(function VideoPlayer(props: VideoPlayerProps) {
  const { source, activating, width, height, poster } = props
  const [isPaused, setIsPaused] = useState(true)
  const [hasPicture, setHasPicture] = useState(false)
  const started = useRef(false)
  const status = useRef<StatusVideo['current']>('processing')
  const skipsNextReport = useRef(false)
  const bar = useRef<ControlBarHandle>(null)
  const player = useVideoPlayer(source.uri, (made) => {
    made.muted = !mayMakeSound()
    // By default, Android may buffer 130 MB of each video, in the memory that all players share with the app.
    made.bufferOptions = { maxBufferBytes: 16_000_000 }
  })
  const isPlaying = activating && !isPaused

  const seek = (seconds: number) => {
    player.currentTime = seconds
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts the video only when its page is shown
  useEffect(() => {
    if (!activating) return
    if (started.current && status.current !== 'end') return
    if (started.current) seek(0)
    started.current = true
    setIsPaused(false)
  }, [activating])

  // A layout effect, because the player is released before the cleanup of other effects runs.
  useLayoutEffect(() => {
    if (!isPlaying) return
    player.timeUpdateEventInterval = REPORT_EVERY_SECONDS
    return () => {
      player.timeUpdateEventInterval = 0
      player.pause()
    }
  }, [isPlaying, player])
  useEffect(() => {
    if (isPlaying) player.play()
  }, [isPlaying, player])
  // Phones pause a video when the app is left, and do not resume it.
  useAppStateReactive(() => {
    if (isPlaying) player.play()
  }, [isPlaying, player])

  useEventListener(player, 'statusChange', (change) => {
    if (change.status === 'readyToPlay') bar.current?.loadData({ duration: player.duration })
  })
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (skipsNextReport.current) {
      skipsNextReport.current = false
      return
    }
    status.current = 'processing'
    bar.current?.process({ currentTime, seekableDuration: player.duration })
  })
  useEventListener(player, 'playToEnd', () => {
    status.current = 'end'
    skipsNextReport.current = true
    bar.current?.end()
  })

  const size = width && height ? { width: deviceWidth, height: (deviceWidth * height) / width } : styles.fill
  return (
    <View style={styles.box}>
      <View style={[size, styles.video]}>
        <VideoView
          player={player as never /* phone and browser types do not match */}
          nativeControls={false}
          contentFit="contain"
          playsInline
          surfaceType="textureView"
          style={styles.fill}
          onFirstFrameRender={() => setHasPicture(true)}
        />
        {poster && !hasPicture ? (
          <View style={styles.poster} pointerEvents="none">
            <Picture source={{ uri: poster }} contentFit="contain" style={styles.fill} />
          </View>
        ) : null}
      </View>
      <ControlBar
        ref={bar}
        paused={isPaused}
        statusVideo={status}
        onPlay={() => setIsPaused(false)}
        onPause={() => setIsPaused(true)}
        onSeek={seek}
      />
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  video: { maxHeight: '100%' },
  poster: absoluteFill,
})
