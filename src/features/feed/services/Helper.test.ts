import { UtilServices } from '@/foundation/utils/UtilServices'
import { Helper } from './Helper'

jest.mock('@/platform/build-constants', () => ({
  buildConstants: { STORED_IMAGE_URL_PREFIX: 'https://store.test/' },
}))

const link = { title: 'T', description: '', url: 'https://a.test', thumbnail: '' }
const uploaded = { id: 'x', type: 'image' as const, data: { big: 'new', thumbnail: 'n', size: 1 } }
const picture = (path: string, fields = {}) => [{ id: 'image-attachment-id-abc', path, ...fields }]
const stored = 'https://store.test/2026/a.jpg'

beforeEach(() => {
  jest.spyOn(UtilServices, 'getLinkData').mockResolvedValue([{ type: 'LINK', link }])
  jest.spyOn(UtilServices, 'uploadAttachment').mockResolvedValue([uploaded as any])
})

test.each([
  ['a URL alone gets a link preview', [], null, 'https://a.test ', { type: 'LINK', link }],
  ['a URL in a sentence gets no link preview', [], null, 'https://a.test now', undefined],
  [
    'a kept GIF is sent again',
    [{ id: 'gif-attachment-id-1', path: 'big.gif', thumbnail: 'small.gif' }],
    null,
    '',
    { type: 'GIF', gif: [{ thumbnail: 'small.gif', big: 'big.gif' }] },
  ],
  [
    'a stored picture is not uploaded again',
    picture(stored),
    null,
    '',
    { type: 'IMAGE', image: [{ thumbnail: stored, big: stored }] },
  ],
  [
    'a stored picture of another file type is not uploaded again either',
    picture('https://store.test/a.png', { origin: 'network' }),
    null,
    '',
    { type: 'IMAGE', image: [{ thumbnail: 'https://store.test/a.png', big: 'https://store.test/a.png' }] },
  ],
  [
    'a new picture is uploaded',
    picture('file:///a.jpg'),
    null,
    '',
    { type: 'IMAGE', image: [uploaded.data] },
  ],
  [
    'a picture is sent rather than the preview of a URL',
    picture('file:///a.jpg'),
    null,
    'https://a.test',
    { type: 'IMAGE', image: [uploaded.data] },
  ],
  [
    'a GIF loses its query',
    [],
    { id: 'g', path: 'https://g.test/a.gif?key=1' },
    'Hi',
    { type: 'GIF', gif: [{ thumbnail: 'https://g.test/a.gif', big: 'https://g.test/a.gif' }] },
  ],
])('%s', async (_, storage, gif, message, expected) => {
  expect((await Helper.getCommentAttachmentData(storage, gif, message))?.[0]).toEqual(expected)
})
