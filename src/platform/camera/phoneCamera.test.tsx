import { act, render } from '@testing-library/react-native'
import { CameraView } from 'expo-camera'
import { Camera } from './phoneCamera'

jest.mock('expo-camera', () => ({ CameraView: jest.fn(() => null) }))
jest.mock('@/platform/keepScreenOn', () => ({ keepScreenOn: jest.fn() }))

test('a camera that the phone withholds without a word is reported as missing', () => {
  jest.useFakeTimers()
  const onAvailable = jest.fn()
  const start = () =>
    render(
      <Camera
        ref={null}
        position="back"
        mode="photo"
        isActive
        recordsSound={false}
        videoMegabitsPerSecond={4}
        onAvailable={onAvailable}
      />,
    )
  start()
  act(() => jest.advanceTimersByTime(10_000))
  expect(onAvailable.mock.calls).toEqual([[false]])

  onAvailable.mockClear()
  start()
  const [view] = (CameraView as unknown as jest.Mock).mock.lastCall
  act(() => view.onCameraReady())
  act(() => jest.advanceTimersByTime(10_000))
  expect(onAvailable.mock.calls).toEqual([[true]])
})
