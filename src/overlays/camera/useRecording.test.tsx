import { act, renderHook } from '@testing-library/react-native'
import type { CameraHandle } from '@/platform/camera'
import { useRecording } from './useRecording'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function createCamera() {
  let finish: (video?: { path: string; duration: number }) => void = () => {}
  const camera = {
    takePhoto: jest.fn(),
    record: () => new Promise<any>((resolve) => (finish = resolve)),
    stopRecording: jest.fn(() => finish({ path: '/a.mp4', duration: 180 })),
    cancelRecording: jest.fn(() => finish(undefined)),
  } satisfies CameraHandle
  return camera
}

test('a recording stops at the time limit, even if the clock is set back, and is cancelled on unmount', async () => {
  const camera = createCamera()
  const onFinished = jest.fn()
  const { result, unmount } = renderHook(() => useRecording({ current: camera }, onFinished))
  await act(async () => void result.current.start())
  jest.setSystemTime(Date.now() - 3_600_000)
  await act(async () => jest.advanceTimersByTime(179_750))
  expect(camera.stopRecording).not.toHaveBeenCalled()
  await act(async () => jest.advanceTimersByTime(500))
  expect(onFinished).toHaveBeenCalledWith({ kind: 'video', path: '/a.mp4', duration: 180 })
  expect(result.current).toMatchObject({ isRecording: false, elapsed: 180 })

  await act(async () => void result.current.start())
  unmount()
  expect(camera.cancelRecording).toHaveBeenCalled()
  expect(onFinished).toHaveBeenCalledTimes(1)
})
