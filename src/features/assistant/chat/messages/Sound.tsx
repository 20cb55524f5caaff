import { type AudioStatus, setAudioModeAsync, useAudioPlayer } from 'expo-audio'
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { stopOtherAudio } from '@/foundation/helpers/stopOtherAudio'

export type SoundHandle = { seek: (seconds: number) => void }

type Props = {
  ref: Ref<SoundHandle>
  address: string
  isPlaying: boolean
  onStatus: (status: AudioStatus) => void
  /** Called when another player or recorder starts. */
  onSilence: () => void
}

// Otherwise `pause` ends an iPhone's audio session 100 ms later, and with it a recording that has just started.
const options = { updateInterval: 200, keepAudioSessionActive: true }

/** Plays even on a muted phone, because the user has pressed play. */
const aloud = {
  playsInSilentMode: true,
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
  interruptionMode: 'doNotMix',
} as const

/** Plays a sound while mounted. Renders nothing. */
export function Sound(props: Props) {
  const { ref, address, isPlaying } = props
  const player = useAudioPlayer(address, options)
  const [isLoaded, setIsLoaded] = useState(false)
  const latest = useRef(props)
  latest.current = props

  useEffect(() => {
    const hear = (status: AudioStatus) => {
      setIsLoaded(status.isLoaded)
      latest.current.onStatus(status)
    }
    if (player.isLoaded) hear(player.currentStatus)
    const subscription = player.addListener('playbackStatusUpdate', hear)
    return () => subscription.remove()
  }, [player])

  // A layout effect, because the player has already been released when other effects are cleaned up.
  useLayoutEffect(() => {
    if (!isPlaying || !isLoaded) return
    const leave = stopOtherAudio(() => latest.current.onSilence())
    void setAudioModeAsync(aloud).catch(() => undefined)
    player.play()
    return () => {
      leave()
      player.pause()
    }
  }, [player, isPlaying, isLoaded])

  useImperativeHandle(ref, () => ({ seek: (seconds) => void player.seekTo(seconds) }), [player])
  return null
}
