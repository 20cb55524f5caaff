import { apiClient } from '@/foundation/http/apiClient'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { UtilServices } from './UtilServices'
import { UtilServicesHelper } from './UtilServicesHelper'

const post = jest.spyOn(apiClient, 'post')
const answerWith = (data: unknown) => post.mockResolvedValue({ data, status: 200, statusText: 'Success' })
const uri = 'data:text/plain,x'

beforeEach(() => {
  post.mockReset()
  device.platform = 'android'
})

test('uploadAttachment encodes file names and assigns each entry of the response to its file', async () => {
  answerWith([
    { big: 'b1', width: 3 },
    { thumbnail: 't2', big: 'b2' },
  ])
  const uploaded = await UtilServices.uploadAttachment(
    [
      { id: '1', filename: 'ảnh (1).png', mime: 'image/png', path: uri },
      { id: '2', mime: 'video/mp4', path: uri },
    ],
    'Image',
  )
  expect(uploaded).toEqual([
    {
      id: '1',
      name: 'ảnh (1).png',
      type: 'image',
      data: { thumbnail: '', big: 'b1', width: 3, height: 0, size: 0 },
    },
    {
      id: '2',
      name: expect.stringMatching(/^\d+\.jpg$/),
      type: 'video',
      data: { thumbnail: 't2', big: 'b2', width: 0, height: 0, size: 0 },
    },
  ])
  const [path, form, options] = post.mock.calls[0]
  const sent = (form as FormData).getAll('images') as File[]
  expect([path, options?.timeout]).toEqual(['/features/v1/upload/upload-images', 120_000])
  expect(sent.map(({ name, type }) => [name, type])).toEqual([
    ['%E1%BA%A3nh%20%281%29.png', 'multipart/form-data'],
    [expect.stringMatching(/^\d+\.jpg$/), 'multipart/form-data'],
  ])
})

test('uploadAttachment sends no request without files', async () => {
  expect(await UtilServices.uploadAttachment([], 'File')).toEqual([])
  expect(post).not.toHaveBeenCalled()
})

test.each([
  ['File', 'no list', { url: 'x' }],
  ['File', 'no address', [null]],
  ['Image', 'no address', [{ thumbnail: 't1' }]],
] as const)('uploadAttachment (%s) rejects a response with %s', async (kind, _, answer) => {
  answerWith(answer)
  await expect(UtilServices.uploadAttachment([{ id: '1', path: uri }], kind)).rejects.toThrow('Invalid data')
})

test('translate keeps hashtags and returns the original text after a failure', async () => {
  answerWith([{ text: 'Xin chào @__@ và @__@' }])
  expect(await UtilServices.translate('Hello #team_a and #b', 'vi')).toBe('Xin chào #team_a và #b')
  expect(post.mock.calls[0][1]).toEqual({ text: 'Hello @__@ and @__@', to: 'vi' })
  for (const failure of [() => answerWith([]), () => post.mockRejectedValue(new Error('offline'))]) {
    failure()
    expect(await UtilServices.translate('Hello #a', 'vi')).toBe('Hello #a')
  }
})

describe('items of the iOS photo library', () => {
  const copyPicture = jest.fn(async (_source: string, _path: string) => undefined)
  const remove = jest.fn(async () => undefined)
  beforeEach(() => {
    device.platform = 'ios'
    copyPicture.mockClear()
    remove.mockClear()
    Object.assign(files, {
      temporaryFolder: '/tmp/',
      remove,
      copyLibraryPicture: copyPicture,
      copyLibraryVideo: async (source: string) => {
        if (source === 'ph://cloud') throw new Error('Not on this phone')
      },
    })
  })

  const picture = {
    id: 'ph/1',
    filename: 'IMG_1.HEIC',
    mime: 'image',
    path: 'ph://1',
    width: 4032,
    height: 3024,
  }

  test.each([
    ['a picture', picture, 'IMG_1.jpg', /^file:\/\/\/tmp\/upload-\d+\.jpg$/],
    [
      'a GIF, which a JPEG would stop',
      { ...picture, filename: 'IMG_2.GIF' },
      'IMG_2.GIF',
      /^file:\/\/\/tmp\/upload-\d+\.GIF$/,
    ],
    [
      'a GIF that is only in iCloud',
      { ...picture, filename: 'IMG_2.GIF', path: 'ph://cloud' },
      'IMG_2.jpg',
      /^file:\/\/\/tmp\/upload-\d+\.jpg$/,
    ],
    [
      'a film',
      { id: '2', filename: 'Take #2.MOV', mime: 'video', path: 'ph://2' },
      'Take #2.mp4',
      /^file:\/\/\/tmp\/upload-\d+\.mp4$/,
    ],
    [
      'a film that needs no other name',
      { id: '3', filename: 'clip.mp4', mime: 'video', path: 'ph://3' },
      'clip.mp4',
      /^file:\/\/\/tmp\/upload-\d+\.mp4$/,
    ],
    [
      'a camera shot',
      { id: '4', mime: 'image/jpeg', path: 'file:///a', filename: 'a.jpg' },
      'a.jpg',
      /^file:\/\/\/a$/,
    ],
  ])('formatFilePath of %s', async (_, item, formattedName, path) => {
    const formattedPath = expect.stringMatching(path)
    expect(await UtilServicesHelper.formatFilePath(item)).toEqual({ formattedName, formattedPath })
  })

  test('each upload gets copies of its own, which are deleted even if it fails', async () => {
    post.mockRejectedValue(new Error('offline'))
    const shot = { id: '4', mime: 'image/jpeg', path: uri, filename: 'a.jpg' }
    await expect(UtilServices.uploadAttachment([picture, picture, shot], 'Image')).rejects.toThrow()
    const copies = copyPicture.mock.calls.map(([, path]) => path)
    expect(copyPicture).toHaveBeenCalledWith('ph://1', copies[0], 1280)
    expect(new Set(copies).size).toBe(2)
    expect(remove.mock.calls).toEqual(copies.map((path) => [path]))
  })
})
