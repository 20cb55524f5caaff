import { unprotect } from 'mobx-state-tree'
import { push } from '@/foundation/navigation/navigationService'
import { showSnackBar } from '@/overlays/hosts/calls'
import { pickDocuments } from '@/platform/document-picker'
import { createAiChatbotStore } from '../model/AiChatbotStore'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { createAttachmentIntake } from './createAttachmentIntake'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
jest.mock('@/platform/document-picker', () => ({ pickDocuments: jest.fn() }))
jest.mock('@/foundation/navigation/navigationService', () => ({ push: jest.fn() }))
jest.mock('@/overlays/camera/devicePermissions', () => ({ handleUseCameraPermission: async () => true }))

const MB = 1_048_576
const FULL = { message: 'Each message can have up to 10 files.' }

function open(taken = 0) {
  // Uploads are not tested here, so they never get past this request.
  jest.spyOn(AiChatbotServices, 'initConversationV2').mockReturnValue(new Promise(() => undefined))
  const store = createAiChatbotStore().create()
  unprotect(store)
  store.pendingAttachments = Array.from({ length: taken }, (_, index) => ({
    id: String(index),
    localUri: String(index),
    fileName: 'earlier',
    sizeBytes: 1,
    mimeType: '',
    failed: false,
  }))
  const added = () => store.pendingAttachments.slice(taken).map(({ fileName }) => fileName)
  return { intake: createAttachmentIntake(store), added, store }
}
const said = () => jest.mocked(showSnackBar).mock.calls.map(([options]) => options)
beforeEach(() => jest.clearAllMocks())

const file = (name: string, mimeType: string, size: number) => ({ uri: name, name, mimeType, size })
const pdf = (megabytes: number) => file('a.pdf', 'application/pdf', megabytes * MB)
const mp3 = (megabytes: number) => file('a.mp3', 'audio/mpeg', megabytes * MB)
const mp4 = (megabytes: number) => file('a.mp4', 'video/mp4', megabytes * MB)
const twelve = Array.from({ length: 12 }, (_, index) => file(`${index}.txt`, 'text/plain', 1))

test.each([
  ['the largest allowed sizes', [pdf(5), mp3(25), mp4(250)], ['a.pdf', 'a.mp3', 'a.mp4'], []],
  [
    'too large, with the message for documents',
    [mp4(251), mp3(30), pdf(6)],
    [],
    [{ txMessage: 'copilot.limit_size_file' }],
  ],
  [
    'too large, with the message for audio',
    [mp4(251), mp3(30)],
    [],
    [{ txMessage: 'copilot.limit_size_audio_file' }],
  ],
  ['too many', twelve, twelve.slice(0, 10).map(({ name }) => name), [FULL]],
  ['without name, type or size', [{ uri: 'x', name: '' }], ['file'], []],
  ['cancelled', undefined, [], []],
])('files: %s', async (_, picked, names, messages) => {
  const { intake, added } = open()
  jest.mocked(pickDocuments).mockResolvedValue(picked)
  await intake.pickFiles()
  expect(added()).toEqual(names)
  expect(said()).toEqual(messages)
})

test('a file that is picked twice is added once, and again after it has failed', async () => {
  const { intake, added, store } = open()
  const pick = async (uri: string) => {
    jest.mocked(pickDocuments).mockResolvedValue([{ ...pdf(1), uri, lastModified: 1 }])
    await intake.pickFiles()
    return added().length
  }
  expect(await pick('copy-1')).toBe(1)
  expect(await pick('copy-2')).toBe(1)
  store.pendingAttachments = store.pendingAttachments.map((each) => ({ ...each, failed: true }))
  expect(await pick('copy-3')).toBe(2)
})

test('pictures: the number of free slots applies before the size limit', () => {
  const { intake, added } = open(8)
  const picture = (filename: string, size: number) => ({ path: filename, filename, size })
  intake.openPhotos()
  expect(push).toHaveBeenCalledWith('galleryMedia', {
    type: 'Photos',
    limit: 2,
    limitMessage: FULL.message,
  })
  intake.takePictures([picture('huge', 5 * MB + 1), picture('fits', 5 * MB), picture('late', 1)])
  expect(added()).toEqual(['fits'])
  expect(said()).toEqual([FULL, { txMessage: 'copilot.limit_size_file' }])
})

test.each([
  ['a.HEIC', 'image', 'image/heic'],
  ['a.jpg', 'image', 'image/jpeg'],
  ['a.jpg', 'image/webp', 'image/webp'],
  [undefined, undefined, 'image/jpeg'],
])('the picture %s that the library calls %s is sent as %s', (filename, mime, type) => {
  const { intake, store } = open()
  intake.takePictures([{ path: 'a', filename, mime }])
  expect(store.pendingAttachments).toMatchObject([{ mimeType: type }])
})

test('the camera: the size limit applies before the number of free slots', () => {
  const { intake, added } = open(10)
  const video = { kind: 'video', uri: 'v', mime: 'video/mp4', filename: 'v.mp4' } as const
  intake.takeCapture({ ...video, size: 250 * MB + 1 })
  intake.takeCapture({ ...video, size: 250 * MB })
  expect(said()).toEqual([{ txMessage: 'copilot.limit_size_video_file' }, FULL])
  expect(added()).toEqual([])
})
