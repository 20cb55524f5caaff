import { device } from '@/platform/device'
import { type PermissionStatus, systemPermissions } from '@/platform/permissions'
import { toGalleryItem } from './galleryItem'
import { initGalleryState } from './galleryState'
import { judgeTap } from './judgeTap'
import { mediaStatus } from './mediaStatus'

const MB = 1024 * 1024
const at = (chosen: number, isChosen = false, limit = 3) => ({ chosen, isChosen, limit })

test.each([
  ['image', 10 * MB, at(0), { txMessage: 'general.oversizeImage', tOptions: { size: '10' } }],
  ['image', 10 * MB - 1, at(0), 'choose'],
  ['video/mp4', 300 * MB, at(0), { txMessage: 'general.oversizeVideo', tOptions: { size: '300' } }],
  ['video/mp4', 300 * MB - 1, at(0), 'choose'],
  ['image', undefined, at(0, false, 1), 'return'],
  ['image', 10 * MB, at(0, false, 1), { txMessage: 'general.oversizeImage', tOptions: { size: '10' } }],
  ['image', 1, at(3), { txMessage: 'orvex.post.youCannotUploadOverTenFiles' }],
  ['image', 1, { ...at(3), limitMessage: 'Three at most' }, { message: 'Three at most' }],
  ['image', 1, at(3, true), 'choose'],
])('a tap on %s of %s bytes with %j', (mime, size, choice, expected) =>
  expect(judgeTap({ mime, size }, choice)).toEqual(expected),
)

test('items use their file name as id, with a number if another file has the same name', () => {
  const idOf = (uri: string, name?: string) => toGalleryItem({ uri, name, type: 'image' }).id
  expect(idOf('content://1', 'a.jpg')).toBe('a.jpg')
  expect(idOf('content://2', 'a.jpg')).toBe('a (2).jpg')
  expect(idOf('content://1', 'a.jpg')).toBe('a.jpg')
  expect(idOf('content://3')).toBe('content://3')
  expect(idOf('ph://106E99A1-4F6A-45A2-B320-B0AD4A8E8473/L0/001', 'a.jpg')).toBe(
    '106E99A1-4F6A-45A2-B320-B0AD4A8E8473',
  )
})

test('selected items are numbered in the order of selection', () => {
  const { chooseItem, getIndexSelected, replaceAll, getMedias } = initGalleryState()
  const [a, b, c] = ['a', 'b', 'c'].map((name) => toGalleryItem({ uri: `x://${name}`, name, type: 'image' }))
  replaceAll([b, a])
  chooseItem(c)
  const places = [a, b, c].map(({ id }) => getIndexSelected(id))
  expect(places.map((place) => place.get())).toEqual([1, 0, 2])
  chooseItem(b)
  expect(places.map((place) => place.get())).toEqual([0, undefined, 1])
  expect(getMedias()).toEqual([a, c])
})

const android = (apiLevel: number) => ({ platform: 'android' as const, apiLevel })
test.each<[Parameters<typeof mediaStatus>[0], Record<string, PermissionStatus>, PermissionStatus]>([
  [{ platform: 'ios', apiLevel: 0 }, { PHOTO_LIBRARY: 'limited' }, 'limited'],
  [{ platform: 'ios', apiLevel: 0 }, {}, 'unavailable'],
  [android(32), { READ_EXTERNAL_STORAGE: 'blocked' }, 'blocked'],
  [android(33), { READ_MEDIA_IMAGES: 'granted', READ_MEDIA_VIDEO: 'denied' }, 'denied'],
  [android(34), { READ_MEDIA_IMAGES: 'blocked', READ_MEDIA_VISUAL_USER_SELECTED: 'granted' }, 'limited'],
  [android(34), { READ_MEDIA_IMAGES: 'granted', READ_MEDIA_VIDEO: 'granted' }, 'granted'],
])('photo library access on %j with %j is %s', (system, statuses, expected) =>
  expect(mediaStatus(system, (name) => statuses[name.split('.').pop()!])).toBe(expected),
)

test.each<['ios' | 'android', PermissionStatus, boolean, PermissionStatus, boolean, number]>([
  ['ios', 'denied', false, 'granted', true, 1],
  ['ios', 'denied', false, 'blocked', false, 1],
  ['ios', 'limited', false, 'limited', true, 1],
  ['ios', 'limited', true, 'limited', false, 0],
  ['android', 'limited', true, 'limited', true, 1],
  ['ios', 'blocked', false, 'granted', false, 0],
])(
  '%s: access %s, list filled %s, user answers %s: list reloads %s',
  async (platform, before, hasItems, after, expected, asked) => {
    jest.replaceProperty(device, 'platform', platform)
    jest.replaceProperty(device, 'apiLevel', 34)
    const answers = (status: PermissionStatus) => async () => ({
      'ios.permission.PHOTO_LIBRARY': status,
      'android.permission.READ_MEDIA_IMAGES': 'denied',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED': status === 'limited' ? 'granted' : 'denied',
    })
    jest.spyOn(systemPermissions, 'checkMany').mockImplementation(answers(before) as never)
    const request = jest.spyOn(systemPermissions, 'requestMany').mockImplementation(answers(after) as never)
    request.mockClear()
    const controller = initGalleryState()
    expect(await controller.initHandlePermission(hasItems)).toBe(expected)
    await controller.initHandlePermission(hasItems)
    expect(request).toHaveBeenCalledTimes(asked)
    jest.restoreAllMocks()
  },
)
