import { device } from '@/platform/device'
import { systemPermissions } from '@/platform/permissions'
import { checkNotificationPermission, getMediaPermission, handleNotificationPermission } from './permissions'

const check = jest.spyOn(systemPermissions, 'check')
const request = jest.spyOn(systemPermissions, 'request')

test('a limited notification permission counts as allowed, and a system error as denied', async () => {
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
] as const)('getMediaPermission on %s with API level %i', (platform, apiLevel, names) => {
  Object.assign(device, { platform, apiLevel })
  expect(getMediaPermission()).toEqual(names.map((name) => `${platform}.permission.${name}`))
})
