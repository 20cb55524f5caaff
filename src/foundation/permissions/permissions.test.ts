import * as alert from '@/platform/alert'
import { device } from '@/platform/device'
import { type PermissionStatus, systemPermissions } from '@/platform/permissions'
import {
  checkNotificationPermission,
  getMediaPermission,
  handleNotificationPermission,
  handleUseCameraPermission,
} from './permissions'

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }))
const showAlert = jest.mocked(alert.showAlert)
const check = jest.spyOn(systemPermissions, 'check')
const request = jest.spyOn(systemPermissions, 'request')
beforeEach(() => jest.clearAllMocks())

test.each<[PermissionStatus, PermissionStatus | 'never asked', boolean, number]>([
  ['granted', 'never asked', true, 0],
  ['limited', 'limited', true, 0],
  ['denied', 'granted', true, 0],
  ['denied', 'blocked', false, 1],
])('a camera that is %s, then answers %s', async (before, after, isUsable, alerts) => {
  check.mockResolvedValue(before)
  if (after === 'never asked') request.mockRejectedValue(new Error('asked'))
  else request.mockResolvedValue(after)
  expect(await handleUseCameraPermission()).toBe(isUsable)
  expect(showAlert).toHaveBeenCalledTimes(alerts)
})

test('the alert opens the settings from its first button', async () => {
  const openSettings = jest.spyOn(systemPermissions, 'openSettings').mockResolvedValue()
  check.mockResolvedValue('blocked')
  request.mockResolvedValue('blocked')
  await handleUseCameraPermission()
  const [title, , buttons] = showAlert.mock.calls[0]
  expect([title, ...buttons!.map(({ text }) => text)]).toEqual([
    'Allow zuRidor to access your camera',
    'Open Settings',
    'Cancel',
  ])
  buttons![0].onPress!()
  expect(openSettings).toHaveBeenCalled()
})

test('notifications: quiet delivery counts, a failure of the system does not', async () => {
  check.mockResolvedValue('limited')
  request.mockRejectedValue(new Error('no such module'))
  expect(await checkNotificationPermission()).toBe(true)
  expect(await handleNotificationPermission()).toBe(false)
})

test.each([
  ['ios', 0, ['PHOTO_LIBRARY']],
  ['android', 32, ['READ_EXTERNAL_STORAGE']],
  ['android', 33, ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO']],
  ['android', 34, ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO', 'READ_MEDIA_VISUAL_USER_SELECTED']],
] as const)('the photo library of %s %i', (platform, apiLevel, names) => {
  Object.assign(device, { platform, apiLevel })
  expect(getMediaPermission()).toEqual(names.map((name) => `${platform}.permission.${name}`))
})
