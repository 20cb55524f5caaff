import { type AudioStatus, setAudioModeAsync, useAudioPlayer } from 'expo-audio'
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { takeTheFloor } from '@/foundation/helpers/takeTheFloor'

export type SoundHandle = { seek: (seconds: number) => void }

type Props = {
  ref: Ref<SoundHandle>
  address: string
  isPlaying: boolean
  onStatus: (status: AudioStatus) => void
  /** Somebody else is to be heard. */
  onSilence: () => void
}

const options = { updateInterval: 200 }

/** Somebody who presses play wants to hear it, also on a silenced phone. */
const aloud = {
  playsInSilentMode: true,
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
  interruptionMode: 'doNotMix',
} as const

/** Plays a sound for as long as it is drawn, and draws nothing. */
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

  // A layout effect: the player is gone by the time that the others are undone.
  useLayoutEffect(() => {
    if (!isPlaying || !isLoaded) return
    const leave = takeTheFloor(() => latest.current.onSilence())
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
