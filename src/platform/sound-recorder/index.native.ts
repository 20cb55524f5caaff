import { AudioModule, RecordingPresets, setAudioModeAsync } from 'expo-audio'
import { Platform } from 'react-native'
import { files } from '@/platform/files'
import { keepScreenOn } from '@/platform/keepScreenOn'
import type { StartRecording } from './types'

export type { Recording, RunningRecording } from './types'

/** Speech needs neither stereo nor a high bit rate. */
const voice = { ...RecordingPresets.HIGH_QUALITY, numberOfChannels: 1, bitRate: 64_000 }

/** While recording is allowed, an iPhone plays all sound through its earpiece. */
const allowRecording = (allowsRecording: boolean) =>
  setAudioModeAsync({ allowsRecording, playsInSilentMode: true })

export const startRecording: StartRecording = async () => {
  await allowRecording(true)
  try {
    const recorder = new AudioModule.AudioRecorder({
      ...voice,
      ...(Platform.OS === 'ios' ? voice.ios : voice.android),
    })
    await recorder.prepareToRecordAsync()
    recorder.record()
    const letScreenSleep = keepScreenOn()
    return {
      size: async () => (recorder.uri ? files.sizeOf(recorder.uri) : 0),
      async stop() {
        letScreenSleep()
        try {
          await recorder.stop()
          if (!recorder.uri) throw new Error('Nothing was recorded')
          return { uri: recorder.uri }
        } finally {
          recorder.release()
          await allowRecording(false)
        }
      },
    }
  } catch (error) {
    await allowRecording(false)
    throw error
  }
}
