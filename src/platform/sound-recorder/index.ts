import type { StartRecording } from './types'

export type { Recording, RunningRecording } from './types'

const TYPES = ['audio/mp4', 'audio/webm']
const BITS_PER_SECOND = 64_000
const TELL_SIZE_EVERY_MS = 1000

export const startRecording: StartRecording = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
  const letGo = () => {
    for (const track of stream.getTracks()) track.stop()
  }
  try {
    const chunks: Blob[] = []
    const recorder = new MediaRecorder(stream, {
      mimeType: TYPES.find((type) => MediaRecorder.isTypeSupported(type)),
      audioBitsPerSecond: BITS_PER_SECOND,
    })
    recorder.ondataavailable = ({ data }) => chunks.push(data)
    // The browser may also end the recording itself, for example when the microphone is unplugged.
    const ended = new Promise((resolve) => {
      recorder.onstop = resolve
    })
    recorder.start(TELL_SIZE_EVERY_MS)
    return {
      size: async () => chunks.reduce((sum, { size }) => sum + size, 0),
      async stop() {
        if (recorder.state !== 'inactive') recorder.stop()
        await ended
        letGo()
        const type = recorder.mimeType
        return { uri: URL.createObjectURL(new Blob(chunks, { type })), type }
      },
    }
  } catch (error) {
    letGo()
    throw error
  }
}
