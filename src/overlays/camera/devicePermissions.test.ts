import * as alert from '@/platform/alert'
import { type PermissionStatus, systemPermissions } from '@/platform/permissions'
import { handleUseCameraPermission } from './devicePermissions'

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
])('camera permission %s, after the request %s', async (before, after, isUsable, alerts) => {
  check.mockResolvedValue(before)
  if (after === 'never asked') request.mockRejectedValue(new Error('asked'))
  else request.mockResolvedValue(after)
  expect(await handleUseCameraPermission()).toBe(isUsable)
  expect(showAlert).toHaveBeenCalledTimes(alerts)
})

test('the alert about a blocked camera opens the system settings', async () => {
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
