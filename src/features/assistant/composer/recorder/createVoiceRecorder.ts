import { handleUseMicrophonePermission } from '@/overlays/camera/devicePermissions'
import { showSnackBar } from '@/overlays/hosts/calls'
import { type Recording, type RunningRecording, startRecording } from '@/platform/sound-recorder'

const MAX_BYTES = 26_214_400
const READ_SIZE_EVERY_MS = 2000

type Listeners = {
  onChange: (isRecording: boolean) => void
  /** Called once for each confirmed recording. */
  onRecorded: (recording: Recording) => void
}

/** One recording at a time. */
export function createVoiceRecorder({ onChange, onRecorded }: Listeners) {
  let running: RunningRecording | undefined
  let timer: ReturnType<typeof setInterval> | undefined
  /** True from the tap on the button until the microphone is released. */
  let isBusy = false
  let isOpen = false

  /** Ends the recording. Clears `running` at once, so that a second call does nothing. */
  async function end() {
    const ended = running
    if (!ended) return undefined
    running = undefined
    clearInterval(timer)
    onChange(false)
    try {
      return await ended.stop()
    } catch {
      return undefined
    } finally {
      isBusy = false
    }
  }
  async function confirm() {
    const recording = await end()
    if (recording && isOpen) onRecorded(recording)
  }
  async function checkSize(recording: RunningRecording) {
    const size = await recording.size().catch(() => 0)
    if (size < MAX_BYTES || recording !== running) return
    showSnackBar({ txMessage: 'copilot.voice_recording_max_length' })
    await confirm()
  }
  async function start() {
    if (!(await handleUseMicrophonePermission()) || !isOpen) return
    const started = await startRecording()
    running = started
    // The screen may have closed while the microphone was being opened.
    if (!isOpen) return void (await end())
    onChange(true)
    timer = setInterval(() => void checkSize(started), READ_SIZE_EVERY_MS)
  }

  return {
    /** Call when the screen gets the focus. Returns the function to call when the screen loses it. */
    open() {
      isOpen = true
      return () => {
        isOpen = false
        void end()
      }
    },
    async start() {
      if (isBusy) return
      isBusy = true
      try {
        await start()
      } catch {
        if (isOpen) showSnackBar({ txMessage: 'copilot.voice_recording_failed' })
      }
      isBusy = Boolean(running)
    },
    cancel: () => void end(),
    confirm: () => void confirm(),
  }
}
