import { systemPermissions } from './index.native'

jest.mock('react-native', () => ({
  Platform: { OS: 'android' },
  PermissionsAndroid: { check: jest.fn(), requestMultiple: jest.fn() },
}))
jest.mock('expo-application', () => ({}))
jest.mock('expo-camera', () => ({}))
jest.mock('expo-media-library', () => ({}))
jest.mock('expo-notifications', () => ({}))

const { PermissionsAndroid } = jest.requireMock('react-native')
const READ = 'android.permission.READ_EXTERNAL_STORAGE'
const WRITE = 'android.permission.WRITE_EXTERNAL_STORAGE'

test('up to Android 12 the photo library is open only with both storage permissions', async () => {
  PermissionsAndroid.check.mockImplementation(async (each: string) => each === READ)
  expect(await systemPermissions.check(READ)).toBe('denied')
  PermissionsAndroid.requestMultiple.mockResolvedValue({ [READ]: 'granted', [WRITE]: 'granted' })
  expect(await systemPermissions.request(READ)).toBe('granted')
  expect(PermissionsAndroid.requestMultiple).toHaveBeenCalledWith([READ, WRITE])
})
