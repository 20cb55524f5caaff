import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { Camera } from '@/platform/camera'
import { systemPermissions } from '@/platform/permissions'
import InAppCameraScreen from './InAppCameraScreen'

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('@/foundation/hooks/FocusAwareStatusBar', () => ({ FocusAwareStatusBar: () => null }))
jest.mock('@/foundation/navigation/navigationService', () => ({}))
jest.mock('@/foundation/navigation/stepBack', () => ({}))
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }))
jest.mock('@/platform/camera', () => ({ Camera: jest.fn(() => null) }))
jest.mock('../hosts/calls', () => ({}))
jest.mock('./CapturePreview', () => ({}))

test('a video has sound if the microphone was refused first and then allowed in the system settings', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const check = jest.spyOn(systemPermissions, 'check').mockResolvedValue('blocked')
  jest.spyOn(systemPermissions, 'request').mockResolvedValue('blocked')
  const recordsSound = () => (Camera as unknown as jest.Mock).mock.lastCall[0].recordsSound
  render(<InAppCameraScreen route={{}} />)
  fireEvent.press(screen.getByTestId('camera-video'))
  await waitFor(() => expect(screen.getByText(/03:00/)).toBeTruthy())
  expect(recordsSound()).toBe(false)

  check.mockResolvedValue('granted')
  const [, tell] = listen.mock.lastCall!
  await act(async () => {
    tell('background')
    tell('active')
  })
  expect(recordsSound()).toBe(true)
})
