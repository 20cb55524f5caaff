import { cleanUps, runEach } from './signOutSteps'

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  dismissAllNotificationsAsync: jest.fn(async () => {}),
}))
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  deleteToken: jest.fn(async () => {}),
}))
jest.mock('@/platform/media-library', () => ({ mediaLibrary: {} }))
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push/index.native'))

test('a sign-out removes the notifications that the phone still shows', () => {
  runEach(cleanUps, {} as never)
  expect(jest.requireMock('expo-notifications').dismissAllNotificationsAsync).toHaveBeenCalled()
})
