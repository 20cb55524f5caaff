import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Picture } from '@/design-system/layout/Picture'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { ControlBar, type ControlBarHandle, type StatusVideo } from './ControlBar'

const REPORT_EVERY_SECONDS = 0.1

export type VideoPlayerProps = {
  /** Address or file path. */
  source: { uri: string }
  /** True while the player's page is the one in view. */
  activating: boolean
  width?: number
  height?: number
  poster?: string
}

/** A browser lets a page make sound only after its first press. */
const mayMakeSound = () => globalThis.navigator?.userActivation?.hasBeenActive !== false

/** One video of the viewer: it starts when its page first comes into view and pauses when the page is left. */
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
  })
  const isPlaying = activating && !isPaused

  const seek = (seconds: number) => {
    player.currentTime = seconds
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only coming into view starts the video
  useEffect(() => {
    if (!activating) return
    if (started.current && status.current !== 'end') return
    if (started.current) seek(0)
    started.current = true
    setIsPaused(false)
  }, [activating])

  // A layout effect: the player is gone by the time that the others are undone.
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

  const size = width && height ? { width: deviceWidth, height: (deviceWidth * height) / width } : fill
  return (
    <View style={styles.box}>
      <View style={[size, styles.video]}>
        <VideoView
          player={player as never /* the types of its two forms do not meet */}
          nativeControls={false}
          contentFit="contain"
          playsInline
          surfaceType="textureView"
          style={fill}
          onFirstFrameRender={() => setHasPicture(true)}
        />
        {poster && !hasPicture ? (
          <View style={styles.poster} pointerEvents="none">
            <Picture source={{ uri: poster }} contentFit="contain" style={fill} />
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

// A plain object: styles of the theme do not reach the video element.
const fill = { width: '100%', height: '100%' } as const

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  video: { maxHeight: '100%' },
  poster: absoluteFill,
})
