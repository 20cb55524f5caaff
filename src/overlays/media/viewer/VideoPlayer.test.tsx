import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { VideoPreview } from '@/overlays/camera/VideoPreview'
import { VideoPlayer } from './VideoPlayer'

const mockPlayer = { addListener: () => ({ remove() {} }), play: jest.fn(), pause: jest.fn() }
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }))

const uri = 'https://files.test/a.mp4'

test.each([
  ['in the viewer', () => <VideoPlayer source={{ uri }} activating />, 'Pause'],
  ['just recorded', () => <VideoPreview uri={uri} />, 'camera-taken'],
])('a video %s goes on when the user returns to the app, unless it was paused', (_, Video, pause) => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  render(<Video />)
  const leaveAndReturn = () => {
    mockPlayer.play.mockClear()
    const [, tell] = listen.mock.lastCall!
    act(() => (['background', 'active'] as const).forEach(tell))
  }
  leaveAndReturn()
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.queryByLabelText(pause) ?? screen.getByTestId(pause))
  leaveAndReturn()
  expect(mockPlayer.play).not.toHaveBeenCalled()
})
