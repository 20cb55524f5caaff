import { push } from '@/foundation/navigation/navigationService'
import { UtilApi } from '@/foundation/utils/UtilApi'
import { pickDocuments } from '@/platform/document-picker'
import { systemPermissions } from '@/platform/permissions'
import { makeVideoPoster } from '@/platform/video-poster'
import { photoAnswer } from '../camera/takePhoto'
import { showSnackBar } from '../hosts/calls'
import type { AttachmentRecord } from './AttachmentModel'
import { UploadAttachmentStore } from './UploadAttachmentStore'

jest.mock('@/foundation/navigation/navigationService')
jest.mock('@/platform/document-picker', () => ({ pickDocuments: jest.fn() }))
// Imported by the media library, but not used in these tests.
jest.mock('expo-document-picker', () => ({}))
jest.mock('@/platform/video-poster')
jest.mock('../hosts/calls')

const item = (id: string, rest: Partial<AttachmentRecord> = {}): AttachmentRecord => ({
  id,
  filename: id,
  path: `data:,${id}`,
  ...rest,
})
const items = (count: number) => Array.from({ length: count }, (_, index) => item(`item${index}`))
const picked = (size?: number) => ({ uri: 'data:,x', name: 'x.pdf', size })
const TOO_MANY = { txMessage: 'orvex.post.youCannotUploadOverTenFiles' }

let tray: ReturnType<typeof UploadAttachmentStore.create>
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(systemPermissions, 'check').mockResolvedValue('granted')
  tray = UploadAttachmentStore.create()
})

test('a store with ten items rejects every further pick, even a replacement', async () => {
  tray.setCameraAttachment(item('camera'))
  tray.setStorageMedia(items(9))
  tray.setGifAttachment(item('gif'))
  await tray.openCameraAttachment()
  await tray.openStorageMediaAttachment()
  await tray.openFileDocAttachment()
  expect(jest.mocked(showSnackBar).mock.calls).toEqual([[TOO_MANY], [TOO_MANY], [TOO_MANY]])
  expect(push).not.toHaveBeenCalled()

  tray.removeAttachment('whatever', 'camera')
  await tray.openStorageMediaAttachment()
  expect(push).toHaveBeenCalledWith('galleryMedia', { type: 'Photos', limit: 1 })
})

test('a photo from the camera is stored, and closing the camera keeps the previous photo', async () => {
  const photo = { kind: 'photo', uri: 'data:,x', width: 4, height: 3, size: 1, mime: 'image/jpeg' } as const
  jest.mocked(push).mockImplementationOnce((): any => photoAnswer.give({ ...photo, filename: 'x.jpg' }))
  await tray.openCameraAttachment()
  expect(tray.camera).toMatchObject({ filename: 'x.jpg', path: 'data:,x', mime: 'image/jpeg' })
  jest.mocked(push).mockImplementationOnce((): any => photoAnswer.give())
  await tray.openCameraAttachment()
  expect(tray.camera?.filename).toBe('x.jpg')
  expect(push).toHaveBeenCalledTimes(2)
})

const LIMIT = 10_485_760
test.each([
  ['more than there is room for', [1, 1, 1], 4, TOO_MANY],
  ['some too large', [LIMIT + 1, LIMIT], 1, { txMessage: 'general.oversizeFile', tOptions: { size: 10 } }],
  ['all too large', [LIMIT + 1], 0, { txMessage: 'general.oversizeFile', tOptions: { size: 10 } }],
  ['one of unknown size', [undefined], 1, undefined],
])('documents picked: %s', async (_, sizes, left, message) => {
  tray.setStorageMedia(items(4))
  tray.setStorageDoc(items(4))
  jest.mocked(pickDocuments).mockResolvedValue(sizes.map(picked))
  await tray.openFileDocAttachment()
  expect(tray.storageDoc).toHaveLength(left)
  expect(jest.mocked(showSnackBar).mock.calls).toEqual(message ? [[message]] : [])
})

test('documents that take long to load do not replace those picked later', async () => {
  let load = (_: ReturnType<typeof picked>[]) => {}
  const slow = new Promise<ReturnType<typeof picked>[]>((resolve) => {
    load = resolve
  })
  jest
    .mocked(pickDocuments)
    .mockReturnValueOnce(slow)
    .mockResolvedValueOnce([picked(1), picked(1)])
  const first = tray.openFileDocAttachment()
  await tray.openFileDocAttachment()
  load([picked(1)])
  await first
  expect(tray.storageDoc).toHaveLength(2)
})

test('uploads return pictures before files, and a failed upload sets hasUploadFailed', async () => {
  jest.mocked(makeVideoPoster).mockResolvedValue({ uri: 'data:,still', width: 1, height: 1 })
  const images = jest
    .spyOn(UtilApi, 'uploadImageList')
    .mockImplementation(async (parts) => ({ data: parts.map(({ id }) => ({ big: `big/${id}` })) }) as never)
  const files = jest
    .spyOn(UtilApi, 'uploadFileList')
    .mockImplementation(async (parts) => ({ data: parts.map(({ id }) => `file/${id}`) }) as never)

  expect(await tray.uploadAttachmentHandler()).toEqual([])
  expect([images, files].flatMap((upload) => upload.mock.calls)).toEqual([])
  expect(tray.hasUploadFailed).toBe(false)

  tray.setCameraAttachment(item('shot', { mime: 'image/jpeg', filename: 'photo_1.jpg' }))
  tray.setStorageDoc([item('plan.pdf')])
  tray.setStorageMedia([item('film', { mime: 'video' }), item('photo', { mime: 'IMAGE' })])
  const sent = tray.uploadAttachmentHandler()
  expect(tray.isUploading).toBe(true)
  expect(await sent).toEqual([
    { name: 'photo_1.jpg', url: 'big/shot' },
    { name: 'photo', url: 'big/photo' },
    { name: 'plan.pdf', url: 'file/plan.pdf' },
    { name: 'file/film', url: 'file/film' },
  ])
  expect(tray.isUploading).toBe(false)

  files.mockRejectedValue(new Error('offline'))
  expect(await tray.uploadAttachmentHandler()).toEqual([])
  expect(tray).toMatchObject({ hasUploadFailed: true, isUploading: false })
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.anErrorHasOccured' })
  expect(tray.allAttachmentFormatted.map(({ id }) => id)).toEqual(['shot', 'film', 'photo', 'plan.pdf'])

  files.mockRejectedValue(Object.assign(new Error(), { isAxiosError: true, response: { status: 413 } }))
  await tray.uploadAttachmentHandler()
  expect(showSnackBar).toHaveBeenLastCalledWith({ txMessage: 'copilot.project_file_too_large' })
})
