import { handleUseMicrophonePermission } from '@/overlays/camera/devicePermissions'
import { showSnackBar } from '@/overlays/hosts/calls'
import { startRecording } from '@/platform/sound-recorder'
import { createVoiceRecorder } from './createVoiceRecorder'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
jest.mock('@/overlays/camera/devicePermissions', () => ({ handleUseMicrophonePermission: jest.fn() }))
jest.mock('@/platform/sound-recorder', () => ({ startRecording: jest.fn() }))

const file = { uri: 'blob:speech', type: 'audio/webm' }
const microphone = { size: jest.fn(), stop: jest.fn() }
const onChange = jest.fn()
const onRecorded = jest.fn()
const settle = () => jest.advanceTimersByTimeAsync(0)

function open() {
  const recorder = createVoiceRecorder({ onChange, onRecorded })
  return { ...recorder, close: recorder.open() }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.mocked(handleUseMicrophonePermission).mockResolvedValue(true)
  jest.mocked(startRecording).mockResolvedValue(microphone)
  microphone.size.mockResolvedValue(1000)
  microphone.stop.mockResolvedValue(file)
})
afterEach(() => jest.useRealTimers())

test('two quick taps start one recording, and confirming it twice delivers it once', async () => {
  const recorder = open()
  void recorder.start()
  await recorder.start()
  await settle()
  expect(startRecording).toHaveBeenCalledTimes(1)
  recorder.confirm()
  recorder.confirm()
  await settle()
  expect(onRecorded.mock.calls).toEqual([[file]])
  expect(onChange.mock.calls).toEqual([[true], [false]])
  await recorder.start()
  expect(startRecording).toHaveBeenCalledTimes(2)
  recorder.cancel()
  await settle()
  expect(onRecorded).toHaveBeenCalledTimes(1)
})

test('a recording that reaches the size limit is confirmed automatically, and only once', async () => {
  const recorder = open()
  await recorder.start()
  microphone.size.mockRejectedValueOnce(new Error('busy'))
  await jest.advanceTimersByTimeAsync(2000)
  expect(microphone.stop).not.toHaveBeenCalled()
  microphone.size.mockResolvedValue(26_214_400)
  await jest.advanceTimersByTimeAsync(2000)
  recorder.confirm()
  await jest.advanceTimersByTimeAsync(4000)
  expect(onRecorded).toHaveBeenCalledTimes(1)
  expect(jest.mocked(showSnackBar).mock.calls).toEqual([
    [{ txMessage: 'copilot.voice_recording_max_length' }],
  ])
})

test('the microphone is released if the screen closes while the microphone is starting', async () => {
  const recorder = open()
  let give = (_: typeof microphone) => {}
  jest.mocked(startRecording).mockReturnValue(new Promise((resolve) => (give = resolve)))
  void recorder.start()
  await settle()
  recorder.close()
  give(microphone)
  await settle()
  expect(microphone.stop).toHaveBeenCalledTimes(1)
  expect(onRecorded).not.toHaveBeenCalled()
})

test('a failed start of the microphone shows a message, a denied permission does not', async () => {
  const recorder = open()
  jest.mocked(startRecording).mockRejectedValueOnce(new Error('in use'))
  await recorder.start()
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'copilot.voice_recording_failed' })
  jest.mocked(handleUseMicrophonePermission).mockResolvedValueOnce(false)
  await recorder.start()
  expect(showSnackBar).toHaveBeenCalledTimes(1)
  await recorder.start()
  expect(onChange).toHaveBeenCalledWith(true)
})
